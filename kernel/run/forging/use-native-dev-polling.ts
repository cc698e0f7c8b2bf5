import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { refreshOwnedApps } from '@/kernel/apps/app-ownership';
import { noteOwnApp } from '@/kernel/apps/catalog/catalog-lists';
import { recordRecentOpen } from '@/kernel/apps/recent-opens';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { haptic } from '@/kernel/platform/haptics';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { type ForgingNews, type ForgingWish, findForgedPage } from './find-forged-page';
import type { ForgedApp } from './forged-app';
import { forgedRoute } from './forged-route';

interface NativeDevPollingOptions extends ForgingWish {
  /** What the app is called where its maker gave it no name. */
  displayTitle: string;
  onEvent?: (name: string, detail: { url: string }) => void;
  onForgingComplete?: (app: ForgedApp) => void;
}

const FIRST_PERCENT = 28;
/** The server doesn't tell how far the work is. The bar moves through these stages just to show that it goes on. */
const STAGES = [
  { after: 1800, percent: 48 },
  { after: 5500, percent: 68 },
  { after: 11_000, percent: 86 },
  { after: 18_000, percent: 95 },
];
/** How long the bar takes to get there. */
const GLIDE_MS: Readonly<Record<number, number>> = { 48: 1200, 68: 1500, 86: 1800, 95: 1000 };
const LAST_GLIDE_MS = 300;
const FIRST_LOOK_MS = 300;
const LOOK_EVERY_MS = 1000;
/** After this time an app that nobody knows anything about is opened by its id. */
const LONGEST_WAIT_SECONDS = 35;
const ENTRY_DELAY_MS = 15_000;

/** Follows an app in the making until it can be entered, which it does by itself after a while. */
export function useNativeDevPolling({
  appId,
  title,
  displayTitle,
  onEvent,
  onForgingComplete,
}: NativeDevPollingOptions) {
  const [news, setNews] = useState<ForgingNews>({ state: 'unknown' });
  const [elapsedSeconds, setElapsedSeconds] = useState(0);
  const [stagedPercent, setStagedPercent] = useState(FIRST_PERCENT);
  const [isEntered, setIsEntered] = useState(false);

  const outcome = outcomeOf(news, { appId, isOverdue: elapsedSeconds >= LONGEST_WAIT_SECONDS });
  const isPending = outcome === 'pending';
  const isDoneState = outcome === 'ready';
  const made = news.state === 'made' ? news.app : null;
  const readyMeta: ForgedApp | null = isDoneState
    ? { appId: made?.appId ?? appId ?? '', url: made?.url, title: made?.title ?? displayTitle }
    : null;
  const percent = isDoneState ? 100 : stagedPercent;

  function handleEnterApp() {
    if (!readyMeta) return;
    haptic('success');
    setIsEntered(true);
    noteOwnApp();
    // The user owns the new app, and may want to improve it at once.
    void refreshOwnedApps();
    void recordRecentOpen(readyMeta);
    if (onForgingComplete) onForgingComplete(readyMeta);
    else replaceScreen(forgedRoute(readyMeta));
  }

  useEffect(() => {
    if (!isPending) return;
    const clock = setInterval(() => setElapsedSeconds((seconds) => seconds + 1), 1000);
    return () => clearInterval(clock);
  }, [isPending]);

  useEffect(() => {
    if (!isPending) return;
    const timers = STAGES.map(({ after, percent }) =>
      setTimeout(() => setStagedPercent((shown) => Math.max(shown, percent)), after),
    );
    return () => timers.forEach(clearTimeout);
  }, [isPending]);

  // An app that was opened by its id alone may still be in the making, so keep looking for it.
  const isSought = !isEntered && (isPending || (isDoneState && !made?.url));
  useEffect(() => {
    if (!isSought) return;
    let wanted = true;
    let timer = setTimeout(look, FIRST_LOOK_MS);

    async function look() {
      const latest = await findForgedPage({ appId, title });
      if (!wanted) return;
      // If this look failed, keep what was found before.
      if (latest.state !== 'unknown') setNews(latest);
      timer = setTimeout(look, LOOK_EVERY_MS);
    }

    return () => {
      wanted = false;
      clearTimeout(timer);
    };
  }, [isSought, appId, title]);

  const announce = useEffectEvent(() => {
    haptic('success');
    if (readyMeta?.url) onEvent?.('runtime.ready', { url: readyMeta.url });
  });
  useEffect(() => {
    if (isDoneState) announce();
  }, [isDoneState]);

  // If another screen is in front, opening the app would change that screen's address.
  const isInFront = useIsInFront();
  const enter = useEffectEvent(handleEnterApp);
  useEffect(() => {
    if (!isDoneState || isEntered || !isInFront) return;
    const timer = setTimeout(() => enter(), ENTRY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDoneState, isEntered, isInFront]);

  return {
    isDoneState,
    hasFailed: outcome === 'failed',
    percent,
    progressAnim: useProgress(percent),
    elapsedSeconds,
    readyMeta,
    handleEnterApp,
  };
}

type Outcome = 'pending' | 'ready' | 'failed';

function outcomeOf(
  news: ForgingNews,
  { appId, isOverdue }: { appId?: string; isOverdue: boolean },
): Outcome {
  if (news.state === 'failed') return 'failed';
  if (news.state === 'made' && news.app.url) return 'ready';
  if (news.state === 'making' || !isOverdue) return 'pending';
  // Without an id there is nothing to open.
  return news.state === 'made' || appId ? 'ready' : 'failed';
}

function useProgress(percent: number): Animated.Value {
  const value = useAnimatedNumber(percent);
  const still = useReducedMotion();
  useEffect(() => {
    if (still) return value.setValue(percent);
    const glide = Animated.timing(value, {
      toValue: percent,
      duration: GLIDE_MS[percent] ?? LAST_GLIDE_MS,
      // This value drives a width, which the native driver can't animate.
      useNativeDriver: false,
    });
    glide.start();
    return () => glide.stop();
  }, [percent, still, value]);
  return value;
}
