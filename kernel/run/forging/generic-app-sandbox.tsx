/*
 * Fills the screen while an app is being made, and offers the way into it once it is ready. The
 * polling hook looks for the app, counts the seconds, moves the percentage and opens the app,
 * while the component only picks what to show for the state it gets back. A pending app has a hint
 * in the foot, a ready one the button to enter instead, and a failed one loses the card and the
 * stopwatch. The two ways out stay in all three states.
 */
import { StyleSheet, View } from 'react-native';
import { cleanAppDisplayTitle } from '@/kernel/apps/display-title';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { backScreen, replaceScreen } from '@/kernel/nav/go-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import type { ForgedApp } from './forged-app';
import { ForgingStatus } from './forging-status';
import { OrbitMark } from './orbit-mark';
import { ForgingProgressCard } from './progress-card';
import { NativeDevStopwatch } from './stopwatch';
import { useNativeDevPolling } from './use-native-dev-polling';

interface GenericAppSandboxProps {
  /**
   * Without an id only the title is left to look by. The id also decides what happens when nothing
   * is known after 35 seconds: with one the app counts as ready and is opened by it, without one
   * the wait ends as failed.
   */
  appId?: string;
  /** As the run screen shows it. */
  title?: string;
  /**
   * Gets 'runtime.ready' when the app turns ready with a known URL. An app that is ready by its id
   * alone brings no event, as there is no URL to pass on.
   */
  onEvent?: (name: string, detail: { url: string }) => void;
  /** Called when the app is to be opened. If absent, this screen is replaced by the app's own address. */
  onForgingComplete?: (app: ForgedApp) => void;
  onBack?: () => void;
}

/** Stands in for an app's page while the app is being made. */
export function GenericAppSandbox({
  appId,
  title,
  onEvent,
  onForgingComplete,
  onBack,
}: GenericAppSandboxProps) {
  const { apps } = useTexts();
  const texts = useTexts(RUN_SCREEN_TEXTS).dev;
  // The run screen's general title is no name of this app. Passed on, it would be looked for as if
  // it were one.
  const ownTitle = title === apps.runTitle ? undefined : title;
  const displayTitle = cleanAppDisplayTitle(ownTitle, texts.fallbackTitle);
  // The hook needs both titles: the own one, which may be undefined, to look for the app, and the
  // display title to name a ready app for which no title was found.
  const forging = useNativeDevPolling({
    appId,
    title: ownTitle,
    displayTitle,
    onEvent,
    onForgingComplete,
  });
  // isDoneState and hasFailed come from one outcome, so they are never both true. Both false means
  // that the app is still pending.
  const { isDoneState, hasFailed, percent, progressAnim, elapsedSeconds } = forging;

  return (
    <AppScroll fill contentContainerStyle={styles.column}>
      <OrbitMark />
      <ForgingStatus title={displayTitle} isDoneState={isDoneState} hasFailed={hasFailed} />
      {!hasFailed && (
        <>
          <ForgingProgressCard
            isDoneState={isDoneState}
            percent={percent}
            progressAnim={progressAnim}
          />
          {/* If the app was ready from the start, nobody has waited, and there is no time to show. */}
          {(!isDoneState || elapsedSeconds > 1) && (
            <NativeDevStopwatch isDoneState={isDoneState} elapsedSeconds={elapsedSeconds} />
          )}
        </>
      )}
      <ToastFloor style={styles.foot}>
        {isDoneState && <EnterApp onEnter={forging.handleEnterApp} />}
        {!isDoneState && !hasFailed && <WaitingHint />}
        <View style={styles.ways}>
          <View style={styles.way}>
            <AppButton
              variant="ghost"
              feedback="light"
              label={texts.btnBackHistory}
              onPress={onBack ?? (() => backScreen('/create'))}
            />
          </View>
          <View style={styles.way}>
            <AppButton
              variant="ghost"
              feedback="light"
              label={texts.btnExplore}
              onPress={() => replaceScreen('/explore')}
            />
          </View>
        </View>
      </ToastFloor>
    </AppScroll>
  );
}

/**
 * The button has no feedback of its own, because handleEnterApp already gives the success haptic
 * and one press would be felt twice.
 */
function EnterApp({ onEnter }: { onEnter: () => void }) {
  const texts = useTexts(RUN_SCREEN_TEXTS).dev;
  return (
    <View style={styles.enter}>
      <AppButton feedback="none" label={texts.launchBtnReady} onPress={onEnter} />
      <AppText size="caption" tone="muted" style={styles.centred}>
        {texts.launchTipReadyPrompt}
      </AppText>
    </View>
  );
}

function WaitingHint() {
  const { border, textMuted } = useColors();
  return (
    <View style={[styles.hint, { borderColor: border }]}>
      <AppIcon name="clock" size={16} color={textMuted} />
      <AppText size="caption" tone="muted" style={styles.hintText}>
        {useTexts(RUN_SCREEN_TEXTS).dev.launchWaitingHint}
      </AppText>
    </View>
  );
}

/**
 * The column centres its children, so what should fill the width has to stretch itself, as the
 * foot does.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.lg,
    padding: space.lg,
    // Leaves room to scroll the last buttons out from under the assistant's button.
    paddingBottom: 88,
  },
  centred: { textAlign: 'center' },
  foot: { alignSelf: 'stretch', gap: space.lg },
  enter: { gap: space.sm },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.md,
  },
  hintText: { flex: 1 },
  ways: { flexDirection: 'row', gap: space.md },
  way: { flex: 1 },
});
