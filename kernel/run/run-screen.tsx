import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type ActiveRunApp,
  getActiveRunApp,
  setActiveRunApp,
  subscribeAppReload,
} from '@/kernel/apps/active-run-context';
import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { setAppRefineOpen } from '@/kernel/apps/app-refine';
import { getRunOrigin } from '@/kernel/apps/run-origin';
import { useAppOwnership } from '@/kernel/apps/use-app-ownership';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { useIsInFront, useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen, clearScreenParam, markScreenParam } from '@/kernel/nav/go-screen';
import { haptic } from '@/kernel/platform/haptics';
import { useLiveWebTitle } from '@/kernel/stage/panel-title';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { catalogName, catalogSummary } from './catalog-texts';
import type { ForgedApp } from './forging/forged-app';
import { RunHeaderActions } from './run-header-actions';
import { type RunRouteProps, useRunRouteResolution } from './run-route';
import { RunStage } from './run-stage';
import { type PageTitles, runTitle } from './run-title';
import { useReloadWord } from './use-reload-word';
import { useRunLaunch } from './use-run-launch';

/** One micro-app below its header. */
export function KernelRunScreen(props: RunRouteProps) {
  const route = useRunRouteResolution(props);
  const [forged, setForged] = useState<ForgedApp | null>(null);
  const [pageTitles, setPageTitles] = useState<PageTitles | null>(null);
  const [attempt, setAttempt] = useState(0);
  const [returnOrigin] = useState(getRunOrigin);
  const startedTaskRef = useRef('');

  const wished = forged?.appId ?? route.initialAppId;
  const url = forged ? forged.url : route.customUrl;
  const { run, launch, described, ...planned } = useRunLaunch({
    appId: wished,
    url,
    isForged: forged !== null,
    attempt,
  });
  const isForging = route.forging && !forged;
  // A page shown in place of the real one must not be improved: the improved page would be shown for good, and hide the
  // real one.
  const isStandIn = planned.isStandIn || isForging;
  // A link can name any app together with any page, so the id from the link is not used here.
  const appId = isForging || !url ? wished : (launch?.appId ?? null);
  const ownership = useAppOwnership(appId);
  const isOwner = ownership.isOwner && !isStandIn;

  const { apps } = useTexts();
  const locale = useLocale();
  const liveName = catalogName(described);
  const baseTitle = pageTitles?.title ?? forged?.title ?? route.customTitle ?? liveName;
  const title = runTitle(baseTitle, pageTitles, { locale, fallback: apps.runTitle });
  const summary = sanitizeUserFacingText(catalogSummary(described)) || undefined;

  useLiveWebTitle(liveName);
  useScreenBackFallback(returnOrigin);
  useActiveApp({
    appId,
    title,
    name: liveName ?? undefined,
    summary,
    url: launch && 'url' in launch ? launch.url : undefined,
    isStandIn,
  });
  useRefineLink(route.refine);

  const reload = () => setAttempt((count) => count + 1);
  useReloadSignal(appId, reload);
  const reloadWord = useReloadWord();

  function enter(app: ForgedApp) {
    const entered = { ...app, appId: normalizeRunnableAppId(app.appId) || app.appId };
    setForged(entered);
    markScreenParam('appId', entered.appId);
    markScreenParam('url', entered.url ?? '');
    if (entered.title) markScreenParam('title', entered.title);
    // A browser that reloads this screen would otherwise wait for the app to be made once more.
    clearScreenParam('forging');
  }

  return (
    <AppScreen>
      <AppHeader
        title={title}
        onBack={() => backScreen(returnOrigin)}
        right={
          <RunHeaderActions
            isOwner={isOwner}
            hasApp={launch?.kind !== 'chrome'}
            onReload={() => {
              // There is no page yet: the word would be given when the finished app is entered.
              if (!isForging) reloadWord.ask();
              reload();
            }}
          />
        }
      />
      <RunStage
        key={run}
        appId={appId}
        attempt={attempt}
        launch={launch}
        described={described}
        forging={isForging}
        isOwner={isOwner}
        baseTitle={baseTitle}
        title={title}
        summary={summary}
        returnOrigin={returnOrigin}
        taskScriptRef={route.taskScriptRef}
        startedTaskRef={startedTaskRef}
        onShown={reloadWord.give}
        onTitles={setPageTitles}
        onForged={enter}
        onRetry={reload}
      />
    </AppScreen>
  );
}

interface ActiveApp extends Omit<ActiveRunApp, 'appId'> {
  appId: string | null;
}

/** Tells the assistant which app is in front. A run lives on below a screen that is opened over it. */
function useActiveApp({ appId, title, name, summary, url, isStandIn }: ActiveApp): void {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (appId && isInFront) setActiveRunApp({ appId, title, name, summary, url, isStandIn });
  }, [appId, title, name, summary, url, isStandIn, isInFront]);
  // An effect of its own: when only the title changes, the assistant must not lose the app that it is working on.
  useEffect(() => {
    if (!appId || !isInFront) return;
    return () => {
      // Another run may already have replaced this one as the active app: then leave it.
      if (getActiveRunApp()?.appId === appId) setActiveRunApp(null);
    };
  }, [appId, isInFront]);
}

/** A link may ask that the assistant comes along to improve the app. */
function useRefineLink(refine: boolean): void {
  useEffect(() => {
    if (!refine) return;
    setAppRefineOpen(true);
    openAssistant();
    // The same link may be followed again.
    clearScreenParam('refine');
  }, [refine]);
}

function useReloadSignal(appId: string | null, reload: () => void): void {
  const onReload = useEffectEvent((changed: string) => {
    if (changed !== appId) return;
    haptic('success');
    reload();
  });
  useEffect(() => subscribeAppReload((changed) => onReload(changed)), []);
}
