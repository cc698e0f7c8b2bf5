import { openCreateStudio } from '@/kernel/creation/create-links';
import { openDiscoverChannel, openDiscoverList } from '@/kernel/explore/explore-links';
import { openAppMarket } from '@/kernel/market/market-links';
import { pushScreen } from '@/kernel/nav/go-screen';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { openTodayRoom } from '@/kernel/today/today-links';
import { openWonderHome } from '@/kernel/wonder/wonder-links';
import type { HomeRailActions } from './showcase/rail-entries';
import { openVenture } from './venture-links';

export const HOME_RAIL_ACTIONS: HomeRailActions = {
  openInsights: () => openDiscoverChannel('insights'),
  openCreateCoding: () => openCreateStudio('coding'),
  openMarket: openAppMarket,
  openReels: () => pushScreen('/reels'),
  openExplore: openDiscoverList,
  openWonder: openWonderHome,
  openCreateMusic: () => openCreateStudio('music'),
  openVenture,
  openAssistant: () => openAssistant(),
  openTodayNotes: () => openTodayRoom('notes'),
};
