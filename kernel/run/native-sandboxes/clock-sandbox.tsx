/*
 * Draws either the time of day or a focus countdown, chosen by the tabs at the top. The
 * countdown's state lives in ClockSandbox and is handed down as props, because switching tabs
 * unmounts the view that was showing. The time of day is the opposite: Clock owns its own tick and
 * its twelve-hour choice, and both start afresh when its tab is opened again. When the countdown
 * reaches zero, the phone gives a haptic and the run is told through onEvent.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatClockDuration } from '@/kernel/i18n/clock-format';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { localeText, plainDay } from '@/kernel/i18n/fresh-stamp';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { haptic } from '@/kernel/platform/haptics';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { clockText } from './clock-text';
import type { OnSandboxEvent } from './sandbox-event';
import { useFocusTimer } from './use-focus-timer';

interface ClockSandboxProps {
  title: string;
  onEvent: OnSandboxEvent;
}

/**
 * In seconds: 1500, shown as 25:00. The hook takes it as the starting value, as what a reset
 * returns to, and as the most that can ever remain.
 */
const FOCUS_SECONDS = 25 * 60;

/** A clock, and a countdown that goes on behind it. */
export function ClockSandbox({ title, onEvent }: ClockSandboxProps) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const [mode, setMode] = useState<'clock' | 'timer'>('clock');
  // Must be called here and not in FocusTimer, or a look at the clock would throw the countdown
  // away. The callback may be a new function on each render: the hook calls the latest one, so the
  // title sent is the current one.
  const countdown = useFocusTimer(FOCUS_SECONDS, () => {
    haptic('success');
    onEvent('timer.finish', { title });
  });
  return (
    <AppScroll fill contentContainerStyle={styles.column}>
      <AppSegmented
        options={[
          { id: 'clock', label: texts.digitalClock },
          { id: 'timer', label: texts.pomodoroTimer },
        ]}
        value={mode}
        onChange={setMode}
      />
      <View style={styles.middle}>
        {mode === 'clock' ? <Clock /> : <FocusTimer {...countdown} />}
      </View>
    </AppScroll>
  );
}

function Clock() {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const locale = useLocale();
  const now = useNow();
  const [is24Hour, setIs24Hour] = useState(true);
  // The suffix brings its own leading space and is empty on a 24-hour clock. At 13:00:00 the
  // twelve-hour form is 01:00:00 with PM.
  const { digits, suffix } = clockText(now, is24Hour);
  // Can come back without a value, in which case plainDay writes the date below.
  const date = localeText(now, locale, {
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  });
  return (
    <>
      <AppCard style={styles.card}>
        <AppText style={styles.digits}>
          {digits}
          {suffix !== '' && (
            <AppText size="heading" tone="accent">
              {suffix}
            </AppText>
          )}
        </AppText>
        <AppText size="caption" tone="muted">
          {date ?? plainDay(now, locale)}
        </AppText>
      </AppCard>
      <AppButton
        variant="ghost"
        feedback="light"
        label={is24Hour ? texts.switchTo12h : texts.switchTo24h}
        onPress={() => setIs24Hour(!is24Hour)}
      />
    </>
  );
}

/**
 * Keeps no state of its own, so it can be unmounted while the countdown runs. The props are typed
 * from the hook's return value and follow any change made there. One button both starts and
 * pauses, and its label tells which comes next.
 */
function FocusTimer({ remaining, isRunning, toggle, reset }: ReturnType<typeof useFocusTimer>) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const { accent } = useColors();
  return (
    <>
      <AppCard style={[styles.card, { borderColor: colorAlpha(accent, 0.3) }]}>
        <AppText style={styles.digits}>{formatClockDuration(remaining)}</AppText>
        <AppText size="caption" tone="muted">
          {isRunning ? texts.focusRunning : texts.focusPaused}
        </AppText>
      </AppCard>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <AppButton
            feedback="light"
            label={isRunning ? texts.pauseBtn : texts.startFocusBtn}
            onPress={toggle}
          />
        </View>
        <View style={styles.button}>
          <AppButton variant="ghost" feedback="light" label={texts.resetTimerBtn} onPress={reset} />
        </View>
      </View>
    </>
  );
}

/**
 * Reads the system clock anew on each tick instead of adding a second, so a late or skipped tick
 * leaves no lasting error.
 */
function useNow(): Date {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), 1000);
    // Stops the tick when the clock's tab is left; otherwise it would go on setting state for a
    // view that is gone.
    return () => clearInterval(timer);
  }, []);
  return now;
}

/**
 * The tabular figures are equally wide, which keeps the time from shifting sideways as its digits
 * change.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg, padding: space.lg },
  middle: { flex: 1, justifyContent: 'center', gap: space.lg },
  card: { alignItems: 'center', gap: space.sm, paddingVertical: space.xl },
  digits: { fontSize: 48, fontWeight: '800', letterSpacing: 2, fontVariant: ['tabular-nums'] },
  buttons: { flexDirection: 'row', gap: space.md },
  button: { flex: 1 },
});
