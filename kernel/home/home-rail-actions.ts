/*
 * Ties each shortcut of the Home rail to the function that opens its destination. The screen hands
 * this one object to homeQuickRail, which builds the entries with it.
 */
import { pushScreen } from '@/kernel/nav/go-screen';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openDiscoverChannel, openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { openTodayRoom } from '@/kernel/surfaces/links/today-links';
import { openVenture } from '@/kernel/surfaces/links/venture-links';
import { openWonderHome } from '@/kernel/surfaces/links/wonder-links';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import type { HomeRailActions } from './showcase/rail-entries';

export const HOME_RAIL_ACTIONS: HomeRailActions = {
  openInsights: () => openDiscoverChannel('insights'),
  openCreateCoding: () => openCreateStudio('coding'),
  openMarket: openAppMarket,
  openReels: () => pushScreen('/reels'),
  openExplore: openDiscoverList,
  openWonder: openWonderHome,
  openCreateMusic: () => openCreateStudio('music'),
  openVenture,
  // The arrow passes nothing on, so an argument from the caller, such as a press event, can't
  // reach openAssistant.
  openAssistant: () => openAssistant(),
  openTodayNotes: () => openTodayRoom('notes'),
};
