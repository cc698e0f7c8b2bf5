/*
 * Renders one past turn inside its conversation, with a header to go back or to take the chat up
 * again. The lines to show come from the caller, or from the row itself when the caller has none,
 * and that same list goes both to the thread view and to `onContinue`. Turns still running are
 * followed through a shared signal and affect only what is drawn. The component keeps no state of
 * its own: leaving and continuing are both up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { linesInTurn } from '@/kernel/assistant/chat/turn-state';
import { assistantTurns } from '@/kernel/assistant/send/assistant-turns';
import { AssistantThreadList } from '@/kernel/assistant/thread/thread-list';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { AssistantHistoryRow } from './history-records';

interface AssistantHistoryDetailProps {
  row: AssistantHistoryRow;
  /** The whole conversation around the row. Empty for a built-in example. */
  lines: readonly AssistantLine[];
  /**
   * The parent holds which entry is open, so going back means that it drops that entry.
   */
  onBack: () => void;
  onContinue: (thread: AssistantThreadId, lines: readonly AssistantLine[]) => void;
}

/** A past chat to read, and to take up again. */
export function AssistantHistoryDetail({
  row,
  lines,
  onBack,
  onContinue,
}: AssistantHistoryDetailProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { backLabel, detailA11y } = useTexts(ASSISTANT_TEXTS).historySection;
  const { accent, border, textMuted } = useColors();
  const { thread, line, reply, title } = row;
  // An example has no thread behind it, so the row supplies its own question and, if there is one,
  // its reply. A row without a reply gives a list of one line. The list is never empty, because
  // `line` is required.
  const shown = lines.length > 0 ? lines : [line, ...(reply ? [reply] : [])];
  // Read as a signal, so the view renders again when a turn starts, moves on or ends.
  const turns = useValue(assistantTurns);
  return (
    <View accessibilityLabel={detailA11y} {...REGION} style={styles.detail}>
      <View style={[styles.head, { borderColor: border }]}>
        <Touchable
          label={backLabel}
          onPress={onBack}
          style={[styles.pill, { borderColor: border }]}
        >
          <AppIcon name="chevronLeft" size={12} color={textMuted} />
          <AppText size="caption" tone="muted">
            {backLabel}
          </AppText>
        </Touchable>
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <Touchable
          label={assistant.resumeChatA11y}
          worded
          onPress={() => onContinue(thread, shown)}
          style={[
            styles.pill,
            { borderColor: colorAlpha(accent, 0.35), backgroundColor: colorAlpha(accent, 0.12) },
          ]}
        >
          <AppText size="caption" tone="accent">
            {assistant.resumeChat}
          </AppText>
        </Touchable>
      </View>
      <AssistantThreadList
        lines={linesInTurn(shown, turns, thread)}
        phase="idle"
        focusLineId={line.id}
      />
    </View>
  );
}

/**
 * Built once when the module loads, since it depends on nothing that a render could change.
 */
const REGION = ariaWebOnly({ role: 'region' });

/**
 * The title alone may shrink (`flex: 1` with `minWidth: 0`), so a long one is cut to one line
 * while both pills keep their full width.
 */
const styles = StyleSheet.create({
  detail: { flex: 1, gap: space.sm },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingBottom: space.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  pill: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
});
