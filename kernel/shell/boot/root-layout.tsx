/*
 * Puts the app together: first reads, icons, providers, the navigation stack and, after the first
 * frame, the hosts that show nothing at the start. Until the icons are ready it draws null, and
 * the splash stays up until then. Links and late work are set up on mounting, whether or not the
 * icons are there.
 */
import type { ErrorBoundaryProps } from 'expo-router';
import { use, useEffect } from 'react';
import { NoBrowserSwipe } from '@/kernel/nav/no-browser-swipe';
import { LateKernelChrome } from '@/kernel/shell/chrome/late-kernel-chrome';
import { KernelErrorBoundary } from '@/kernel/shell/errors/error-boundary';
import { ErrorFallbackView } from '@/kernel/shell/errors/error-fallback';
import { markNavigationReady, subscribeDeepLinks } from '@/kernel/shell/links/link-intake';
import { WebScreenTitle } from '@/kernel/shell/titles/web-screen-title';
import { tellFirstFrame } from '@/kernel/signals/first-frame';
import { openHref } from '@/kernel/surfaces/links/open-href';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { FocusRing } from '@/kernel/ui/a11y/focus-ring';
import { PageLanguage } from '@/kernel/ui/a11y/page-language';
import { useFaIconsReady } from '@/kernel/ui/icons/icons-ready';
import { AfterFirstFrame } from '@/kernel/ui/layout/after-first-frame';
import { ToastHost } from '@/kernel/ui/toast/toast-host';
import { firstReads } from './first-reads';
import { KernelProviders } from './kernel-providers';
import { scheduleLateBoot } from './late-boot';
import { RootStack } from './root-stack';
import { SessionNotice } from './session-notice';
import { hideSplash } from './splash';
import { KernelStatusBar } from './status-bar';

/** A question stands in a sheet, whose code the first screen does without. */
const QUESTIONS = createLateCode(
  async () => (await import('@/kernel/ui/modals/ask-user')).UserQuestionHost,
);

/** Nothing is awaited before the first frame: what is stored or fetched replaces the defaults as it comes. */
export function RootLayout() {
  const fetching = firstReads();
  // `use` may stand in a condition, unlike other hooks. It needs the same promise at every draw,
  // which `createOnce` gives; a new one each time would suspend again and again.
  if (fetching) use(fetching);
  const iconsReady = useFaIconsReady();

  useEffect(() => {
    if (!iconsReady) return;
    hideSplash();
    tellFirstFrame();
  }, [iconsReady]);
  // This effect and the next return their clean-up, so a root that goes away stops listening and
  // cancels late steps not yet begun.
  useEffect(() => subscribeDeepLinks((link) => void openHref(link)), []);
  useEffect(() => scheduleLateBoot(), []);
  useEffect(() => {
    // Before the icons are ready no `RootStack` is mounted, so there is nothing to navigate in.
    if (iconsReady) markNavigationReady();
  }, [iconsReady]);

  // Stands below all hooks, which must run at every draw.
  if (!iconsReady) return null;
  return (
    <KernelProviders>
      <KernelErrorBoundary>
        <KernelStatusBar />
        <RootStack />
        <LateKernelChrome />
        <PageLanguage />
        <AfterFirstFrame>
          <LateHosts />
        </AfterFirstFrame>
      </KernelErrorBoundary>
    </KernelProviders>
  );
}

/** By itself, for what an element names is loaded with the element. */
function LateHosts() {
  // Empty until the code has loaded; the other hosts do not wait for it.
  const { value: UserQuestionHost } = useLateCode(QUESTIONS);
  return (
    <>
      {UserQuestionHost && <UserQuestionHost />}
      <ToastHost />
      <SessionNotice />
      <WebScreenTitle />
      <FocusRing />
      <NoBrowserSwipe />
    </>
  );
}

/** What the router shows when the root itself fails. */
export function RootErrorView({ error, retry }: ErrorBoundaryProps) {
  return <ErrorFallbackView error={error} onRetry={() => void retry()} />;
}
