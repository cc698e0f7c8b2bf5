import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { preloadMicroApps } from '@/kernel/apps/page/preload-pages';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { isFastAuditOrbit } from '@/kernel/env/app-env';
import { homeTiles } from '@/kernel/home/showcase/tiles';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { AppSectionHead } from '@/kernel/ui/layout/app-section';
import { AppTileGrid } from '@/kernel/ui/shelves/app-tile-grid';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { cachedSpaceApps, loadSpaceApps } from './load-space-apps';
import { shownSpaces } from './shown-spaces';
import { overlayTiles } from './space-tiles';

/** A grid of apps. Where the server has switched the market off, categories of the studio are shown instead. */
export function HomeSpaceGrid() {
  const home = useTexts(HOME_TEXTS);
  const reader = `${useSessionIdentityKey()} ${useLocale()}`;
  const hasMarket = useModuleOn('market.entry');
  const [isAudit] = useState(isFastAuditOrbit);
  const { more, spaceTitle } = home;
  const isLive = hasMarket && !isAudit;
  return (
    <View>
      <AppSectionHead
        title={spaceTitle}
        actionLabel={more}
        onAction={() => (isLive ? openAppMarket() : openCreateStudio('visual'))}
      />
      {/* One account's apps are not shown to the next, and each language has its own names for them. */}
      {isLive ? <AppTiles key={reader} /> : <AppTileGrid items={homeTiles(home)} />}
    </View>
  );
}

function AppTiles() {
  const home = useTexts(HOME_TEXTS);
  const signedIn = useSession().kind === 'signed-in';
  const run = useLatestRun();
  const [apps, setApps] = useState<readonly CatalogApp[] | null>(cachedSpaceApps);

  useEffect(() => {
    void run(
      () => loadSpaceApps(signedIn),
      (found) => {
        if (!found) return;
        setApps(found);
        preloadMicroApps(found);
      },
    );
  }, [run, signedIn]);

  const builtIn = homeTiles(home);
  const tiles = apps ? overlayTiles(builtIn, apps, home.spaceTitle, signedIn) : builtIn;
  const ids = tiles.map(({ id }) => id).join(' ');
  // The ids are not cleared when another screen covers the grid. Otherwise the list below would show these apps again,
  // and move.
  useEffect(() => shownSpaces.set(ids.split(' ')), [ids]);
  return <AppTileGrid items={tiles} />;
}
