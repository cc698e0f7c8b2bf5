import { readRunTarget } from '@/kernel/apps/page/page-source';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { IS_HARMONY } from '@/kernel/platform/flags';
import type { RunLaunch } from '@/kernel/run/launch/launch-run';
import { NativePureSandbox } from '@/kernel/run/native-sandboxes/native-pure-sandbox';
import { type RunCallbacks, RuntimeHost } from './runtime-host';

interface RunRuntimeHostProps extends RunCallbacks {
  launch: RunLaunch | null;
  /** A new one loads the page afresh. */
  attempt: number;
  allowedRunHosts?: readonly string[];
  /** The app's own name, where it has one. */
  baseTitle?: string;
  title: string;
}

/** The page of a run, as it was planned. */
export function RunRuntimeHost({
  launch,
  attempt,
  allowedRunHosts = [],
  baseTitle,
  title,
  ...callbacks
}: RunRuntimeHostProps) {
  const { apps } = useTexts();
  const identity = useSessionIdentityKey();
  if (launch?.kind !== 'host' && launch?.kind !== 'consume') return null;

  const id = launch.appId;
  // A new account gets a newly loaded page, so that it can't see the last one's data.
  const key = `${id}-${attempt}-${identity}`;
  const session = launch.kind === 'consume' ? launch.source : null;
  const plan = {
    uri: session?.uri ?? launch.url,
    form: session?.body,
    fallbackUri: session ? launch.url : undefined,
    appId: id,
    allowedHosts: allowedRunHosts,
  };
  if (IS_HARMONY) {
    const { onReady, onShown, onEvent } = callbacks;
    const { appId: target } = readRunTarget(plan);
    return (
      <NativePureSandbox
        key={key}
        appId={target}
        title={baseTitle || title}
        onReady={() => {
          onReady();
          onShown?.(false);
        }}
        onEvent={onEvent}
      />
    );
  }
  return (
    <RuntimeHost
      key={key}
      plan={plan}
      label={title}
      isReload={attempt > 0}
      // `apps.runTitle` only stands in for a missing name. The page would show it as the app's real name, so it isn't
      // passed on.
      title={baseTitle || (title === apps.runTitle ? '' : title)}
      {...callbacks}
    />
  );
}
