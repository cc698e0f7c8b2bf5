/*
 * Draws one work of the history as a feed card, with a chip to publish or retry it if its cell has
 * such an action.
 */
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppFeedCard } from '@/kernel/ui/feed/app-feed-card';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import type { CreateHistoryCell } from './cells';
import type { CreateHistoryEntry } from './rows';

interface CreateHistoryRowProps {
  cell: CreateHistoryCell;
  /** Its place in the list. */
  index: number;
  /** Its own button is at work. */
  acting: boolean;
  /** Some button is. */
  busy: boolean;
  onOpen: (row: CreateHistoryEntry) => void;
  onAction: (cell: CreateHistoryCell) => void;
}

/**
 * `acting` changes the words on this row's chip, while `busy` disables it. When another row is at
 * work, this chip keeps its idle label but can't be pressed.
 */
export function CreateHistoryRow({
  cell,
  index,
  acting,
  busy,
  onOpen,
  onAction,
}: CreateHistoryRowProps) {
  const { rowPublish, working } = useTexts(PUBLISH_TEXTS);
  const { rowRetry, rowRetrying } = useTexts(CREATION_TEXTS).list;
  // Used for the tag only when the status is exactly `failed`; otherwise no color is passed to the
  // card.
  const { danger } = useColors();
  const { row, tag, cover, play, action } = cell;
  // Rows with the action `none` get the retry words too, which does no harm as they draw no chip.
  const [idle, atWork] = action === 'publish' ? [rowPublish, working] : [rowRetry, rowRetrying];
  return (
    <AppFeedCard
      title={row.title}
      body={row.body}
      tag={tag}
      tagColor={row.status === 'failed' ? danger : undefined}
      cover={cover}
      kind={row.kind}
      status={row.status}
      progress={row.progress}
      play={play}
      createdAt={row.createdAt}
      index={index}
      onPress={() => {
        hapticLight();
        onOpen(row);
      }}
      actions={
        action !== 'none' && (
          <AppChip label={acting ? atWork : idle} disabled={busy} onPress={() => onAction(cell)} />
        )
      }
    />
  );
}
