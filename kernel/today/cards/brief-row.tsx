import { titleToRead } from '@/kernel/today/notebook/title-to-read';
import { AppFeedCard } from '@/kernel/ui/feed/app-feed-card';

interface BriefRow {
  id: string;
  title: string;
  body: string;
  tag?: string;
  createdAt?: string;
  done?: boolean;
}

interface TodayBriefRowProps<Row extends BriefRow> {
  item: Row;
  onPress: (item: Row) => void;
  /** What to call a to-do that is done. */
  enabledLabel?: string;
}

/** Something of the day: an item of the brief, a note or a to-do. */
export function TodayBriefRow<Row extends BriefRow>({
  item,
  onPress,
  enabledLabel,
}: TodayBriefRowProps<Row>) {
  const { body, tag, createdAt, done } = item;
  return (
    <AppFeedCard
      title={titleToRead(item)}
      body={body}
      tag={(done && enabledLabel) || tag}
      // Nothing of the day has a picture, whatever its tag speaks of.
      kind="brief"
      createdAt={createdAt}
      onPress={() => onPress(item)}
    />
  );
}
