/*
 * Draws a card with a title, a numbered list of principles and up to two action chips, one for a
 * note and one for a report. Each chip appears only if the host passes its callback. Both run that
 * callback through tellOutcome, which waits for the result and may show a toast. The text of the
 * note is put together by noteOf at the moment of the press.
 */
import { View } from 'react-native';
import type { AssistantPrinciple } from '@/kernel/assistant/kit/data/showcase';
import { accentTones } from '@/kernel/assistant/kit/providers/accent-tones';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { useAssistantToast } from '@/kernel/assistant/kit/ui/toast-context';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { ActionChip } from './action-chip';

interface AssistantPrincipleCardProps {
  title: string;
  items: readonly AssistantPrinciple[];
  /**
   * Gets the card as text. If it returns true or false, a toast tells the result. A host that shows its own message
   * returns nothing.
   */
  onSaveNote?: (note: string) => unknown;
  /** The same for a report, whose content the host knows. */
  onExportReport?: () => unknown;
}

export function AssistantPrincipleCard({
  title,
  items,
  onSaveNote,
  onExportReport,
}: AssistantPrincipleCardProps) {
  const { assistant } = useAssistantCopy();
  const { showToast } = useAssistantToast();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const tint = accentTones(theme.colors).ink;

  // Shared by both chips; act may return a value or a promise. The comparisons are strict, so only
  // exactly true or false brings a toast. Undefined from a host with its own message, and the null
  // that settled gives for a failure, both pass without one.
  async function tellOutcome(act: () => unknown, done: string, missed: string) {
    const outcome = await settled(act);
    if (outcome === true) showToast(done, { type: 'success' });
    if (outcome === false) showToast(missed, { type: 'error' });
  }

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <KitIcon name="doc" size={12} color={tint} />
        <KitText size="caption" style={styles.title}>
          {title}
        </KitText>
      </View>
      <AppPrincipleList items={items} />
      {(onSaveNote || onExportReport) && (
        <View style={styles.actions}>
          {onSaveNote && (
            <ActionChip
              icon="note"
              label={assistant.noteAction}
              tint={tint}
              onPress={() =>
                void tellOutcome(
                  () => onSaveNote(noteOf(items)),
                  assistant.noteToast,
                  assistant.noteToastMissed,
                )
              }
            />
          )}
          {onExportReport && (
            <ActionChip
              icon="doc"
              label={assistant.reportAction}
              tint={tint}
              onPress={() =>
                void tellOutcome(onExportReport, assistant.reportToast, assistant.reportToastMissed)
              }
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Fetches its styles itself, as it is a component of its own. Items are keyed by id, so the ids
 * must be unique, while `num` is only shown.
 */
function AppPrincipleList({ items }: { items: readonly AssistantPrinciple[] }) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <View style={styles.list}>
      {items.map(({ id, num, title, body }) => (
        <View key={id} style={styles.row}>
          <View style={styles.badge}>
            <KitText size="caption" tone="accent">
              {num}
            </KitText>
          </View>
          <View style={styles.words}>
            <KitText size="heading">{title}</KitText>
            <KitText size="caption" tone="muted">
              {body}
            </KitText>
          </View>
        </View>
      ))}
    </View>
  );
}

/** The result of an action, or null if it fails. */
async function settled(act: () => unknown): Promise<unknown> {
  try {
    // The await has to stand inside the try: if the promise were returned as it is, a rejection
    // would pass by the catch and reach the caller. A throw from act itself is caught here too.
    return await act();
  } catch {
    // Distinct from false, which is the host's own word that the action didn't succeed.
    return null;
  }
}

/**
 * One line for each item, without the card's title: num 1, title 'Focus' and body 'One task' give
 * '1. Focus：One task', with a full-width colon. An empty list gives an empty string.
 */
function noteOf(items: readonly AssistantPrinciple[]): string {
  return items.map(({ num, title, body }) => `${num}. ${title}：${body}`).join('\n');
}

/**
 * The badge has a fixed size of 32, so the texts of all rows begin at the same edge whatever the
 * width of their number. `words` takes the rest, and its minWidth of 0 lets long text wrap inside
 * the row instead of widening it.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  card: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  list: { gap: space.sm },
  row: {
    flexDirection: 'row',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.md,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.accentSoft, 0.28),
  },
  words: { flex: 1, minWidth: 0, gap: space.xs },
}));
