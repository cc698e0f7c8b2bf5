import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getCatalogApp } from '@/kernel/apps/catalog/catalog';
import { starMarks } from '@/kernel/apps/catalog/star-marks';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { parsePublicAppId } from '@/kernel/env/app-id';
import { readAppUser } from '@/kernel/market/rights/app-user';
import { appPrice, mayRunApp } from '@/kernel/market/rights/may-run';
import { runApp } from '@/kernel/market/shelf/press-app';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';
import { useItemLane } from '@/kernel/nav/use-item-lane';
import { hapticLight } from '@/kernel/platform/haptics';
import { soon } from '@/kernel/signals/soon';
import { useValue } from '@/kernel/signals/use-value';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';

const PATIENCE_MS = 1500;

export interface MarketAppSheetLane {
  /** The app in the sheet, as the catalog knows it now. */
  opened: CatalogApp | null;
  /** Null closes the sheet. */
  setOpened: (app: CatalogApp | null) => void;
  openDetail: (app: CatalogApp | string) => void;
  /** Shows an app again that a sheet elsewhere took the place of, unless the user has gone on since. */
  returnTo: (app: CatalogApp) => void;
  /** Runs an app that the user may run, and shows any other with its price. */
  runOrShow: (app: CatalogApp) => void;
  /** Runs the app of the sheet. One that the user has left meanwhile, as while it was being paid, stays closed. */
  runOpened: (app: CatalogApp) => void;
}

/** The app that is shown by itself, as the address names it. */
export function useMarketAppSheet(live: readonly CatalogApp[] | null): MarketAppSheetLane {
  const [shown, setShown] = useState<CatalogApp | null>(null);
  const marks = useValue(starMarks);
  // What was opened last counts: an app that comes late never takes the place of another.
  const run = useLatestRun();
  /** The present state, for tasks that end after the draw in which they began. */
  const now = useRef({ appId: null as string | null, isInFront: true });

  function keep(app: CatalogApp | null): void {
    now.current.appId = app?.appId ?? null;
    setShown(app);
  }

  function find(
    app: CatalogApp | string | null,
    apply: (found: CatalogApp | null) => void,
  ): Promise<void> {
    const known = typeof app === 'string' ? live?.find(({ appId }) => appId === app) : app;
    return run(
      () => (known === undefined && typeof app === 'string' ? getCatalogApp(app) : (known ?? null)),
      (found) => {
        if (found || app === null) apply(found);
      },
    );
  }

  // What the address has named itself, it need not be told.
  const lane = useItemLane('app', readAppParam, (appId) => void find(appId, keep), true);

  function put(app: CatalogApp | null): void {
    keep(app);
    if (app) lane.mark(app.appId);
    else lane.clear();
  }

  const show = (app: CatalogApp | string | null) => find(app, put);

  const land = useEffectEvent(async () => {
    if (lane.parked) await show(lane.parked);
    // No app has that id, so it leaves the address.
    if (now.current.appId === null) lane.clear();
    lane.landed();
  });
  useEffect(() => void land(), []);

  const isInFront = useIsInFront();
  const giveUp = useEffectEvent(
    () =>
      void run(
        () => null,
        () => undefined,
      ),
  );
  // Who has gone elsewhere is not called back by an app.
  useEffect(() => {
    now.current.isInFront = isInFront;
    if (!isInFront) giveUp();
  }, [isInFront]);

  const listed = live?.find(({ appId }) => appId === shown?.appId);
  const alone = shown && { ...shown, favorite: marks.get(shown.appId) ?? shown.favorite };
  return {
    opened: listed ?? alone,
    setOpened: (app) => void show(app),
    openDetail(app) {
      hapticLight();
      void show(app);
    },
    returnTo(app) {
      if (now.current.appId === null && now.current.isInFront) void show(app);
    },
    runOpened(app) {
      if (now.current.appId !== app.appId || !now.current.isInFront) return;
      void show(null);
      runApp(app);
    },
    runOrShow(app) {
      void run(
        async () => {
          if (appPrice(app) === 0) return true;
          const user = await soon(readAppUser(app), PATIENCE_MS);
          return user !== null && mayRunApp(app, user);
        },
        (mayRun) => {
          if (mayRun) runApp(app);
          else put(app);
        },
      );
    },
  };
}

function readAppParam(value: RouteParam): string | null {
  const parsed = parsePublicAppId(firstParam(value)?.trim());
  return parsed.ok ? parsed.appId : null;
}
