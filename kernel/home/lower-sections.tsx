/*
 * Stacks the Home sections that follow the first screen, in a fixed order. Apart from the reels
 * banner, they stand behind a ModuleGate with an id of their own. The reload key goes to the
 * recent opens and the hot works, and the other sections take no part in a reload.
 */
import { formatTodayLabel } from '@/kernel/i18n/day-label';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { ReelsEntryBanner } from '@/kernel/reels/reels-entry-banner';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';
import { WonderAlmanac } from '@/kernel/wonder/sparks/almanac/almanac-rail';
import { HomeHotWorks } from './hot-works/home-hot-works';
import { HomeRecentOpens } from './recent-opens/home-recent-opens';
import { HomeSideCards } from './side-cards/home-side-cards';
import { HomeSpaceGrid } from './space-grid/home-space-grid';
import { AppSpotlight } from './spotlight-card';
import type { HomeSpotlight } from './spotlight-pick';

interface LowerSectionsProps {
  /**
   * Zero is the plain first read; above zero, the recent opens force a refresh of their list.
   */
  reloadKey: number;
  /**
   * Null leaves out the section together with its gate.
   */
  spotlight: HomeSpotlight | null;
}

/** All sections that are below the first screen. */
export function LowerSections({ reloadKey, spotlight }: LowerSectionsProps) {
  // The day and locale hooks in the subtitle run as part of this component, whatever the gate
  // around them shows, so they must not move behind a condition.
  return (
    <>
      <ModuleGate id="home.sparks">
        <WonderAlmanac
          scenario="home-hero"
          subtitle={formatTodayLabel(dateOfDayStamp(useDayStamp()), useLocale())}
        />
      </ModuleGate>
      <ReelsEntryBanner />
      <ModuleGate id="home.recents">
        <HomeRecentOpens reloadKey={reloadKey} />
      </ModuleGate>
      <ModuleGate id="home.hotWorks">
        <HomeHotWorks reloadKey={reloadKey} />
      </ModuleGate>
      {spotlight && (
        <ModuleGate id="home.spotlight">
          <AppSpotlight {...spotlight} onPress={openDiscoverList} />
        </ModuleGate>
      )}
      <ModuleGate id="home.sideCards">
        <HomeSideCards />
      </ModuleGate>
      <ModuleGate id="home.space">
        <HomeSpaceGrid />
      </ModuleGate>
    </>
  );
}
