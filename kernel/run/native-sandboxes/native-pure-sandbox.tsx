/*
 * Picks a native screen for an app id and passes what happens in it to the run. The id is
 * lowercased and normalised, then looked up in KINDS; an id that isn't listed gets the generic
 * sandbox, whose finished app is opened in the system's container. The screens know only a short
 * event function, and NativePureSandbox wraps each call in the full wire event. Readiness is
 * reported on mount, without waiting for the chosen screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { launchHarmonyMicroApp } from '@/kernel/apps/harmony/launch-container';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ForgedApp } from '@/kernel/run/forging/forged-app';
import { GenericAppSandbox } from '@/kernel/run/forging/generic-app-sandbox';
import type { RuntimeWireEvent } from '@/kernel/run/runtime-wire-event';
import { AppSurface } from '@/kernel/ui/layout/app-surface';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { ClockSandbox } from './clock-sandbox';
import { FamilyTreeSandbox } from './family-tree-sandbox';
import type { OnSandboxEvent } from './sandbox-event';
import { SplitBillSandbox } from './split-bill-sandbox';
import { VoiceMemoSandbox } from './voice-memo-sandbox';

interface NativePureSandboxProps {
  appId: string;
  title: string;
  onReady?: () => void;
  onEvent?: (event: RuntimeWireEvent) => void;
}

type SandboxKind = 'clock' | 'split' | 'family' | 'voice';

/**
 * Several ids may lead to one screen. Keys must be in lower case and in the form that
 * normalizeRunnableAppId returns, or the lookup will miss them.
 */
const KINDS: ReadonlyMap<string, SandboxKind> = new Map([
  ['app_family_tree', 'family'],
  ['app_genealogy', 'family'],
  ['app_split', 'split'],
  [STARTER_APP_IDS.TRIP_EXPENSES, 'split'],
  ['app_dw_u_1beae8eb34', 'split'],
  [STARTER_APP_IDS.DEEP_WORK_TIMER, 'clock'],
  ['app_99dcc87805', 'clock'],
  ['app_voice_reminder', 'voice'],
]);

/** What HarmonyOS shows in place of an app's page: a native screen, or the way to the system's own container. */
export function NativePureSandbox({ appId, title, onReady, onEvent }: NativePureSandboxProps) {
  // Lets the effect below run on mount alone and still call the latest onReady. As a plain
  // dependency, a new callback from the parent would report readiness again.
  const ready = useEffectEvent(() => onReady?.());
  useEffect(() => ready(), []);

  // The id goes out as it was given, not normalised: app_SPLIT stays app_SPLIT. An empty id is
  // sent as sandbox, and an event without details gets an empty payload.
  const tell: OnSandboxEvent = (event, payload = {}) =>
    onEvent?.({
      type: 'runtime.event',
      appId: appId || 'sandbox',
      requestId: 'sandbox_req',
      event,
      payload,
    });

  // The key makes a new id start a new screen. Without it, two ids of the same kind would share
  // state, and one app's expenses or running countdown would turn up in the other.
  return (
    <AppSurface>
      <Screen key={appId} appId={appId} title={title} onEvent={tell} />
    </AppSurface>
  );
}

interface ScreenProps {
  appId: string;
  title: string;
  onEvent: OnSandboxEvent;
}

function Screen({ appId, title, onEvent }: ScreenProps) {
  const { apps } = useTexts();
  switch (KINDS.get(normalizeRunnableAppId(appId.toLowerCase()))) {
    case 'clock':
      return <ClockSandbox title={title} onEvent={onEvent} />;
    case 'split':
      return <SplitBillSandbox onEvent={onEvent} />;
    case 'family':
      return <FamilyTreeSandbox onEvent={onEvent} />;
    case 'voice':
      return <VoiceMemoSandbox onEvent={onEvent} />;
    // The callback drops the promise on purpose with void, as nothing here waits for the launch to
    // end.
    default:
      return (
        <GenericAppSandbox
          appId={appId}
          title={title}
          onEvent={onEvent}
          onForgingComplete={(app) => void openInContainer(app, apps.unavailableDefault)}
        />
      );
  }
}

/** Opens the finished app in the system's own container. The run screen can't do it: it would show this view again. */
async function openInContainer({ url = '', title = '' }: ForgedApp, refusal: string) {
  // A launch that answers false is told to the user in a toast; one that succeeds needs no word
  // here.
  if (!(await launchHarmonyMicroApp(url, title))) showToast(refusal, { type: 'error' });
}
