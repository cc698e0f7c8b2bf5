import { useEffect, useState } from 'react';
import { loadCatalog } from '@/kernel/apps/page/catalog-record';
import { launchRun, type RunLaunch } from './launch/launch-run';

export interface RunTarget {
  appId: string | null;
  url?: string;
  /** A higher one plans the same run anew. */
  attempt: number;
}

interface Planned {
  run: string;
  launch: RunLaunch;
  /** The same, with what the catalog said in the meantime. */
  described: RunLaunch;
}

export interface RunPlan {
  /** Names this one run of the app. */
  run: string;
  /** Null until it is planned. It stays the same object, or the page would start again. */
  launch: RunLaunch | null;
  described: RunLaunch | null;
}

/** Plans the run, and only then asks what the catalog says of an app that could start without it. */
export function useRunLaunch({ appId, url, attempt }: RunTarget): RunPlan {
  const run = JSON.stringify([appId, url, attempt]);
  const [planned, setPlanned] = useState<Planned | null>(null);

  useEffect(() => {
    let wanted = true;
    void plan();
    return () => {
      wanted = false;
    };

    async function plan() {
      const launch = await launchRun(appId, url);
      if (!wanted) return;
      setPlanned({ run, launch, described: launch });
      if (!launch.appId || launch.catalog) return;
      const catalog = await loadCatalog(launch.appId);
      if (wanted && catalog) setPlanned({ run, launch, described: { ...launch, catalog } });
    }
  }, [run, appId, url]);

  const current = planned?.run === run ? planned : null;
  return { run, launch: current?.launch ?? null, described: current?.described ?? null };
}
