/*
 * Draws one history row as a pressable card: an icon for its thread, a title, a snippet if there
 * is one, and a foot with the thread's name and the stamp. The functions of history-words build
 * the title, the snippet and the spoken label, so what is read out matches what is shown. The card
 * keeps no state, and a press hands the whole row back to onOpen.
 */
import { View } from 'react-native';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import {
  type AssistantHistoryWords,
  historyRowSnippet,
  historyRowSpoken,
  historyRowTitle,
} from './history-words';

interface AssistantHistoryRowCardProps {
  row: AssistantHistoryRow;
  /**
   * The subtitle also serves as the card's hint; an empty one becomes undefined, so that no blank
   * hint is passed on.
   */
  words: AssistantHistoryWords;
  onOpen: (row: AssistantHistoryRow) => void;
}

/** One past turn; it plays no haptic, the owner of the list does. */
export function AssistantHistoryRowCard({ row, words, onOpen }: AssistantHistoryRowCardProps) {
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  // Empty if the row has no snippet or if it equals the title. The text element is then left out
  // altogether, since an empty one would still take its share of the column's gap.
  const snippet = historyRowSnippet(words, row);
  return (
    <CardPress
      label={historyRowSpoken(words, row)}
      hint={words.subtitle || undefined}
      onPress={() => onOpen(row)}
      style={styles.card}
      pressedStyle={styles.pressed}
    >
      <View style={styles.badge}>
        <KitIcon name={THREAD_ICONS[row.thread]} size={14} color={theme.colors.accent} />
      </View>
      <View style={styles.words}>
        <KitText numberOfLines={1} style={styles.bold}>
          {historyRowTitle(words, row)}
        </KitText>
        {snippet !== '' && (
          <KitText size="caption" tone="muted" numberOfLines={2}>
            {snippet}
          </KitText>
        )}
        <View style={styles.foot}>
          <View style={styles.thread}>
            <KitText size="caption" tone="accent" style={styles.bold}>
              {words.thread(row.thread)}
            </KitText>
          </View>
          {row.stamp !== '' && (
            <KitText size="caption" tone="muted" numberOfLines={1}>
              {row.stamp}
            </KitText>
          )}
        </View>
      </View>
    </CardPress>
  );
}

/**
 * Typed as a Record over the thread ids, so a new id fails the type check until it has an icon
 * here. The values are names that KitIcon gets.
 */
export const THREAD_ICONS: Record<AssistantThreadId, string> = {
  chat: 'chat',
  improve: 'wrench',
  notifs: 'bell',
  swarm: 'people',
};

/**
 * `words` fills the space beside the 36 wide badge, and its minWidth of 0 lets it become narrower
 * than its content; without that, a long title on the web could push past the card instead of
 * being cut. The foot wraps, so a stamp that doesn't fit beside the thread's name moves to the
 * next line. The pressed scale is a transform and leaves the layout of the list alone.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  card: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderColor: colorAlpha(colors.text, 0.08),
    borderRadius: radius.md,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.85),
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.accent, 0.16),
  },
  words: { flex: 1, minWidth: 0, gap: 4 },
  bold: { fontWeight: '700' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  thread: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.accent, 0.14),
  },
}));
