import { type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keeperIdOf } from '@/kernel/apps/page/page-source';
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { isRunInFront } from '@/kernel/apps/run-in-front';
import { getRunOrigin } from '@/kernel/apps/run-origin';
import { getAppEnv } from '@/kernel/env/app-env';
import type { GhostWireTransport } from '@/kernel/ghost/wire/wire-messages';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import type { JsonRecord } from '@/kernel/net/values';
import { haptic } from '@/kernel/platform/haptics';
import { stageIsFree } from '@/kernel/stage/stage';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { ForgedApp } from './forging/forged-app';
import { GenericAppSandbox } from './forging/generic-app-sandbox';
import { GhostTaskLayer } from './ghost-task-layer';
import type { RunLaunch } from './launch/launch-run';
import { RunStateOverlays } from './overlays/run-state-overlays';
import { readPageWish } from './page-wish';
import { RunAssistantFab } from './run-assistant-fab';
import type { PageTitles } from './run-title';
import { RunRuntimeHost } from './runtime/run-runtime-host';
import { advanceRuntimeProtocol, initialRuntimeProtocolState } from './runtime-protocol';
import type { RuntimeWireEvent } from './runtime-wire-event';
import { useRunStateSync } from './use-run-state-sync';

/** After so long without a plan the user gets a way on. */
const OPENING_PATIENCE_MS = 12_000;

interface RunStageProps {
  appId: string | null;
  attempt: number;
  launch: RunLaunch | null;
  described: RunLaunch | null;
  /** The app is still being made. */
  forging: boolean;
  isOwner: boolean;
  baseTitle?: string | null;
  title: string;
  summary?: string;
  returnOrigin: string;
  /** What is to be done in the app before the user's eyes. */
  taskScriptRef: JsonRecord | null;
  startedTaskRef: RefObject<string>;
  onShown?: (isStandIn: boolean) => void;
  onTitles: (titles: PageTitles) => void;
  onForged: (app: ForgedApp) => void;
  onRetry: () => void;
}

/** The app's page, what lies over it, and what the page may ask for. Mounted afresh for each run. */
export function RunStage({
  appId,
  attempt,
  launch,
  described,
  forging,
  isOwner,
  baseTitle,
  title,
  summary,
  returnOrigin,
  taskScriptRef,
  startedTaskRef,
  onShown,
  onTitles,
  onForged,
  onRetry,
}: RunStageProps) {
  const [allowedRunHosts] = useState(() => getAppEnv().allowedRunHosts);
  const [protocol, setProtocol] = useState(initialRuntimeProtocolState);
  const [unreachable, setUnreachable] = useState(false);
  const [transport, setTransport] = useState<GhostWireTransport | null>(null);
  const inject = useRef<((script: string) => void) | null>(null);
  // The id under which the page keeps its data. It may differ from the id in the link, which could name any app.
  const keeper = launch && 'url' in launch ? keeperIdOf(launch.appId, launch.url) : launch?.appId;
  const { syncAppState, pullAppState } = useRunStateSync(keeper, giveState);
  const isInFront = useIsInFront();
  const opening = !forging && !launch;
  const slow = usePatience(opening);
  /** Each new number mounts the page again, with the same launch plan. */
  const [turn, setTurn] = useState(0);
  const hostable = launch?.kind === 'host' || launch?.kind === 'consume';

  /** Over another app, or beside a question, a page's words would seem to belong there. */
  const isHeard = () => isRunInFront(keeper ?? '') && stageIsFree();

  function giveState(state: unknown) {
    inject.current?.(rehydrateScript(state));
  }

  async function bringState() {
    const state = await pullAppState();
    if (state) giveState(state);
  }

  function onReady() {
    setUnreachable(false);
    setProtocol((state) => advanceRuntimeProtocol(state, { type: 'runtime.ready' }));
    void bringState();
  }

  function onEvent(event: RuntimeWireEvent) {
    setProtocol((state) => advanceRuntimeProtocol(state, event));
    const wish = readPageWish(event);
    if (wish?.kind === 'save') {
      haptic('light');
      syncAppState(wish.state, wish.before);
    } else if (wish?.kind === 'load') void bringState();
    else if (wish?.kind === 'title') onTitles(wish.titles);
    // The page is covered by another screen. What it asks for below would close that screen, or look as if it came from
    // there.
    else if (!isInFront) return;
    else if (wish?.kind === 'leave') {
      // It would take away the sheet that stands over the page, with what its user is typing there.
      if (!stageIsFree()) return;
      haptic('light');
      backScreen(getRunOrigin());
    } else if (wish?.kind === 'haptic') haptic(wish.haptic);
    else if (wish?.kind === 'toast') showToast(wish.text, { isSo: isHeard });
  }

  return (
    <View style={styles.stage}>
      {forging ? (
        <GenericAppSandbox
          appId={appId ?? ''}
          title={title}
          onForgingComplete={onForged}
          onBack={() => backScreen(returnOrigin)}
        />
      ) : (
        launch &&
        hostable && (
          <RunRuntimeHost
            key={turn}
            launch={launch}
            attempt={attempt}
            allowedRunHosts={allowedRunHosts}
            baseTitle={baseTitle ?? undefined}
            title={title}
            onReady={onReady}
            onShown={onShown}
            onUnreachable={() => setUnreachable(true)}
            onEvent={onEvent}
            onReturn={() => void bringState()}
            // A session can be used only once. So a signed-in page needs a new launch plan; any other page can simply
            // be mounted again.
            onOvertaken={() => (launch.kind === 'consume' ? onRetry() : setTurn(turn + 1))}
            onRegisterTransport={setTransport}
            onRegisterScriptInjector={(run) => {
              inject.current = run;
            }}
          />
        )
      )}
      <RunStateOverlays
        launch={described}
        opening={opening}
        slow={slow}
        unreachable={unreachable}
        title={title}
        summary={summary}
        returnOrigin={returnOrigin}
        onRetry={onRetry}
      />
      {hostable && (
        <>
          <RunAssistantFab appId={appId ?? launch.appId} isOwner={isOwner} title={title} />
          <GhostTaskLayer
            appId={appId}
            launchAppId={launch.appId}
            // It is done before the user's eyes.
            running={isInFront && protocol.phase === 'ready'}
            wireTransport={transport}
            taskScriptRef={taskScriptRef}
            startedTaskRef={startedTaskRef}
          />
        </>
      )}
    </View>
  );
}

function usePatience(opening: boolean): boolean {
  const [slow, setSlow] = useState(false);
  useEffect(() => {
    if (!opening) return;
    const timer = setTimeout(() => setSlow(true), OPENING_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [opening]);
  return opening && slow;
}

/** Hands a page what it had saved, where it keeps its data by the app's own means. */
function rehydrateScript(state: unknown): string {
  const db = 'window.vokt && window.vokt.db';
  return `try { if (${db} && typeof window.vokt.db._rehydrate === 'function') { window.vokt.db._rehydrate(${scriptLiteral(state)}); } } catch(_) {}; true;`;
}

const styles = StyleSheet.create({ stage: { flex: 1 } });
