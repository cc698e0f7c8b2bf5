import { useEffect, useState } from 'react';
import { loadCatalog } from '@/kernel/apps/page/catalog-record';
import { askCatalogApp } from '@/kernel/bff/catalog/catalog-api';
import { hasOwnBuiltinPage } from '@/kernel/builtin-apps/page-dispatcher';
import { isCatalogAppId } from '@/kernel/env/app-id';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { launchRun, type RunLaunch } from './launch/launch-run';

interface RunAttempt {
  appId: string | null;
  url?: string;
  /** It was made before the user's eyes: what was found of it before that is out of date. */
  isForged?: boolean;
  /** A higher one plans the same run anew. */
  attempt: number;
}

interface Planned {
  run: string;
  launch: RunLaunch;
  /** The same, with what the catalog said in the meantime. */
  described: RunLaunch;
  isStandIn: boolean;
}

interface RunPlan {
  /** Names this one run of the app. */
  run: string;
  /** Null until it is planned. It stays the same object, or the page would start again. */
  launch: RunLaunch | null;
  described: RunLaunch | null;
  /** What shows is made up from the app's name: the platform has not said that there is no other page. */
  isStandIn: boolean;
}

/** Plans the run, and only then asks what the catalog says of an app that could start without it. */
export function useRunLaunch({ appId, url, isForged, attempt }: RunAttempt): RunPlan {
  // The plan may hold the session of whoever it was made for.
  const run = JSON.stringify([appId, url, isForged, attempt, useSessionIdentityKey()]);
  const [planned, setPlanned] = useState<Planned | null>(null);

  useEffect(() => {
    let wanted = true;

    async function planRun() {
      const launch = await launchRun(appId, url);
      if (!wanted) return;
      const isStandIn =
        launch.kind === 'host' &&
        !launch.url &&
        isCatalogAppId(launch.appId) &&
        !hasOwnBuiltinPage(launch.appId);
      const plan = { run, launch, described: launch, isStandIn };
      setPlanned(plan);
      if (!launch.appId) return;
      const [catalog, answer] = await Promise.all([
        launch.catalog ?? loadCatalog(launch.appId),
        isStandIn ? askCatalogApp(launch.appId) : null,
      ]);
      if (!wanted) return;
      const isTold = answer && (answer.ok || answer.failure.reason !== 'offline');
      setPlanned({
        ...plan,
        described: catalog && !launch.catalog ? { ...launch, catalog } : launch,
        isStandIn: isStandIn && !isTold,
      });
    }

    void planRun();
    return () => {
      wanted = false;
    };
  }, [run, appId, url]);

  const current = planned?.run === run ? planned : null;
  return {
    run,
    launch: current?.launch ?? null,
    described: current?.described ?? null,
    isStandIn: current?.isStandIn ?? false,
  };
}
