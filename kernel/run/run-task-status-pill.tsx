/*
 * Draws a bar over the top of its parent that tells how an automated task stands: one line of
 * words, a spinner while it runs and, where the caller gives a handler, a button to stop it. The
 * status picks words and colours. No state is kept here, so the caller drives each change by
 * passing a new status or label. An idle task draws nothing.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { TaskStatus } from './use-ghost-task-runner';

/**
 * The label counts for running and yielded tasks; a completed one shows its fixed text whatever
 * the label says. Without `onAbort` a running task has no button.
 */
interface RunTaskStatusPillProps {
  taskStatus: TaskStatus;
  taskLabel?: string;
  onAbort?: () => void;
}

const DONE = '#10b981';
const DONE_INK = '#34d399';

/** Says above the page what is being done in it, and how it ended. */
export function RunTaskStatusPill({ taskStatus, taskLabel, onAbort }: RunTaskStatusPillProps) {
  const { apps } = useTexts();
  const { accent, surfaceMuted, text, textMuted } = useColors();
  const isDark = useIsDark();
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (taskStatus === 'idle') return null;

  const isDone = taskStatus === 'completed';
  const isRunning = taskStatus === 'running';
  // A label of blanks becomes empty, so that `||` takes the default: ' ' on a yielded task shows
  // `apps.taskYielded`.
  const label = taskLabel?.trim();
  const words = {
    running: label || apps.taskRunningDefault,
    completed: apps.taskCompleted,
    // If there is no reason, the task ended because the user touched the page.
    yielded: label || apps.taskYielded,
  }[taskStatus];

  return (
    <View style={styles.layer}>
      <View
        accessibilityLiveRegion="polite"
        role="status"
        style={[
          styles.pill,
          {
            backgroundColor: colorAlpha(surfaceMuted, 0.92),
            borderColor: isDone ? colorAlpha(DONE, 0.4) : colorAlpha(accent, 0.28),
          },
        ]}
      >
        {isRunning && <ActivityIndicator size="small" color={accent} aria-hidden />}
        <AppText
          numberOfLines={1}
          style={[styles.words, { color: isDone ? tagInk(DONE_INK, isDark) : text }]}
        >
          {words}
        </AppText>
        {isRunning && onAbort && (
          <Touchable
            label={apps.taskAbort}
            onPress={onAbort}
            style={[styles.close, { backgroundColor: colorAlpha(textMuted, 0.16) }]}
            pressedStyle={styles.pressed}
          >
            <AppIcon name="close" size={13} color={textMuted} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * `box-none` lets touches beside the pill reach the page below, while the button still gets its
 * own. `flexShrink` cuts a long label short within the 90% width, so that the button keeps its
 * place.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 14,
    start: 0,
    end: 0,
    zIndex: 99,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: radius.pill,
    boxShadow: '0px 6px 18px rgba(0,0,0,0.28)',
  },
  words: { flexShrink: 1, fontSize: 13, lineHeight: 18, fontWeight: '600' },
  close: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  pressed: { opacity: 0.6 },
});
