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
  /** True once the app has been made while the user waited. What was known of it before is out of date. */
  isForged?: boolean;
  /** Increase it to plan the same run again. */
  attempt: number;
}

interface Planned {
  run: string;
  launch: RunLaunch;
  /** The same plan, with the catalog's data that arrived after the run began. */
  described: RunLaunch;
  isStandIn: boolean;
}

interface RunPlan {
  /** Names this one run of the app. */
  run: string;
  /** Null until the run is planned. Must stay the same object, since a new one would load the page again. */
  launch: RunLaunch | null;
  described: RunLaunch | null;
  /**
   * The page shown was made up from the app's name, and the platform has not yet confirmed that there is no real one.
   */
  isStandIn: boolean;
}

/** Plans the run, and only then asks what the catalog says of an app that could start without it. */
export function useRunLaunch({ appId, url, isForged, attempt }: RunAttempt): RunPlan {
  // The account is part of the key, because the plan may contain its session.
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
