import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import type { RouteParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';
import { IS_HARMONY } from '@/kernel/platform/flags';

/** An app that shows itself. */
export interface Reel {
  appId: string;
  title: string;
  line: string;
}

/**
 * Apps whose pages are in the app, and mark enough for the pointer to do something worth watching. HarmonyOS shows those
 * that have a native screen: any other would look as if it were still being made.
 */
export function reelRows(pages: TextsOf<typeof BUILTIN_PAGES_TEXTS>): Reel[] {
  const { checklist, water, tasksBoard, focusTimer, smartMemo, chemistry } = pages;
  const { expenseSplit, familyTree } = pages;
  const timer = {
    appId: STARTER_APP_IDS.DEEP_WORK_TIMER,
    title: focusTimer.title,
    line: focusTimer.subtitle,
  };
  if (IS_HARMONY) {
    return [
      { appId: 'app_split', title: expenseSplit.mainTitle, line: expenseSplit.subtitle },
      timer,
      { appId: 'app_family_tree', title: familyTree.mainTitle, line: familyTree.subtitle },
    ];
  }
  return [
    { appId: 'app_tasks', title: tasksBoard.appTitle, line: tasksBoard.subtitle },
    { appId: 'app_water_tracker', title: water.title, line: water.subtitle },
    { appId: STARTER_APP_IDS.TICK_LIST, title: checklist.title, line: checklist.subtitle },
    { appId: 'app_chem_calc', title: chemistry.appTitle, line: chemistry.subtitle },
    timer,
    { appId: 'app_smart_memo', title: smartMemo.appTitle, line: smartMemo.sample1 },
  ];
}

/** Where an address asks to begin: by an app's id, else by its place. */
export function firstReel({ id, index }: RouteParams, reels: readonly Reel[]): number {
  const named = reels.findIndex(({ appId }) => appId === firstParam(id)?.trim());
  const place = named < 0 ? Number(firstParam(index)) : named;
  return reels[place] ? place : 0;
}
