/*
 * Shows one opened turn under a bar with a back button and the turn's title. The thread view below
 * gets the whole thread and the id of the turn's own line, which it brings into view and marks.
 * Nothing is loaded or stored here: the caller supplies the lines, and the back button only calls
 * its handler.
 */
import { View } from 'react-native';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import type { AssistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { AssistantThread } from './assistant-thread';

interface AssistantHistoryDetailProps {
  row: AssistantHistoryRow;
  /** Of the row's thread. */
  lines: readonly AssistantLine[];
  words: AssistantHistoryWords;
  onBack: () => void;
}

/** A past turn within its whole thread. */
export function KitHistoryDetail({ row, lines, words, onBack }: AssistantHistoryDetailProps) {
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  // Stands in when the thread has no lines: a turn with a reply gives two, one without gives one.
  // As soon as the thread has a line of its own, these are left out and not merged in.
  const ownLines = row.reply ? [row.line, row.reply] : [row.line];
  return (
    <View accessibilityLabel={words.detailA11y} style={styles.fill}>
      <View style={styles.head}>
        <Touchable label={words.backAll} feedback="none" onPress={onBack} style={styles.back}>
          <KitIcon name="chevronLeft" size={12} color={theme.colors.textMuted} />
          <KitText size="caption" tone="muted">
            {words.backAll}
          </KitText>
        </Touchable>
        <KitText numberOfLines={1} style={styles.title}>
          {row.title}
        </KitText>
      </View>
      <View style={styles.fill}>
        <AssistantThread lines={lines.length > 0 ? lines : ownLines} focusLineId={row.line.id} />
      </View>
    </View>
  );
}

/**
 * A minHeight of 0 lets the thread shrink to the room below the bar instead of growing with its
 * content.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  fill: { flex: 1, minHeight: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingBottom: space.sm,
    borderBottomWidth: 1,
    borderBottomColor: colorAlpha(colors.text, 0.08),
  },
  back: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderColor: colorAlpha(colors.text, 0.08),
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.85),
  },
  title: { flex: 1, minWidth: 0 },
}));
