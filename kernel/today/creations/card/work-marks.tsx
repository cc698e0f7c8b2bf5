import { StyleSheet, View } from 'react-native';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppCircularProgress } from '@/kernel/ui/progress/app-circular-progress';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { CreationStatusPill } from './status-pill';

/** What the head of each card says of its work. */
export interface WorkMarks {
  /** Its kind, in a word and a colour. */
  tag: string;
  accent: string;
  /** Whether the work is published, in a word. */
  badge?: string | null;
  statusLabel?: string | null;
  /** It ended without a work. */
  lost: boolean;
  /** The progress from 0 to 100. Null where there is none to show. */
  meter: number | null;
}

interface WorkChipsProps {
  marks: WorkMarks;
  onMedia?: boolean;
}

export function WorkChips({ marks, onMedia }: WorkChipsProps) {
  const { tag, accent, badge, statusLabel, lost } = marks;
  const colors = useColors();
  return (
    <View style={styles.chips}>
      <FeedTag text={tag} color={accent} onMedia={onMedia} />
      {badge ? <FeedTag text={badge} color={colors.accent} onMedia={onMedia} /> : null}
      {statusLabel ? (
        <CreationStatusPill
          label={statusLabel}
          color={lost ? colors.danger : accent}
          onMedia={onMedia}
        />
      ) : null}
    </View>
  );
}

export function WorkMeter({ marks }: { marks: WorkMarks }) {
  const { accent, meter, statusLabel, tag } = marks;
  const ink = tagInk(accent, useIsDark());
  if (meter === null) return null;
  return (
    <AppCircularProgress
      label={statusLabel ?? tag}
      size={36}
      strokeWidth={3}
      fontSize={9}
      percent={meter}
      color={ink}
    />
  );
}

const styles = StyleSheet.create({
  chips: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
  },
});
