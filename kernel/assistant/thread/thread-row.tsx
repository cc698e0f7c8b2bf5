/*
 * Draws one line of a conversation: its bubble, and below it a row of marks for where the line has
 * landed, how it ended and what it cost. The stamp comes in apart from the line and is joined to
 * it before anything is drawn. Each mark decides for itself whether it shows, so the row can be
 * empty.
 */
import { StyleSheet, View } from 'react-native';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { AssistantLineComputeTag } from './compute-tag';
import { AssistantLineLandingMark } from './landing-mark';

interface AssistantThreadRowProps {
  line: AssistantLine;
  /** When it was written. */
  stamp: string;
  /**
   * True for the line whose id the list was asked to focus.
   */
  focused: boolean;
  onPreviewLine?: (line: AssistantLine) => void;
  onOpenComputeLedger?: () => void;
}

/** One line, and what there is to know about it. */
export function AssistantThreadRow({
  line: held,
  stamp,
  focused,
  onPreviewLine,
  onOpenComputeLedger,
}: AssistantThreadRowProps) {
  // A copy, so the held line is not changed. `stamp` comes after the spread, or the line's own
  // would win. `onPreviewLine` receives this copy too.
  const line = { ...held, stamp };
  return (
    <View style={styles.row}>
      <AssistantBubble
        line={line}
        focused={focused}
        onPreview={onPreviewLine && (() => onPreviewLine(line))}
      />
      <View style={[styles.marks, line.role === 'user' ? styles.user : styles.reply]}>
        <AssistantLineLandingMark lineId={line.id} />
        <EndingNote ending={line.ending} />
        <AssistantLineComputeTag line={line} onOpenComputeLedger={onOpenComputeLedger} />
      </View>
    </View>
  );
}

function EndingNote({ ending }: Pick<AssistantLine, 'ending'>) {
  const { cutAnswer, deviceAnswer, offlineAnswer } = useTexts(ASSISTANT_TEXTS).marks;
  if (!ending) return null;
  // The ending picks its words by key. `unreached` takes those of `deviceAnswer`, not the text
  // that the note below the conversation uses for it.
  return (
    <AppText size="caption" tone="muted">
      {{ cut: cutAnswer, offline: offlineAnswer, unreached: deviceAnswer }[ending]}
    </AppText>
  );
}

/** In line with the text of a reply, beside the mark of who speaks. */
const BESIDE_MARK = 44;

const styles = StyleSheet.create({
  row: { gap: 2, paddingBottom: space.md },
  marks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  reply: { marginStart: BESIDE_MARK },
  user: { justifyContent: 'flex-end' },
});
