/*
 * Builds the list of Home's round shortcuts from the texts in the current language and the actions
 * of the caller. Rows are written as compact tuples and then turned into entries, and a row
 * without an action is dropped on the way.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { orbFill, violet } from '@/kernel/ui/theme/palette';

/** A round shortcut on Home. */
export interface QuickRailEntry {
  /**
   * The server's rail items are matched to the entries by this id, so changing one cuts its
   * shortcut off from the server's order and label.
   */
  id: string;
  name: AppIconName;
  label: string;
  fill: string;
  onPress: () => void;
}

/** What the shortcuts do. Those with an optional action are left out when it is missing. */
export interface HomeRailActions {
  openInsights: () => void;
  openCreateCoding: () => void;
  openMarket: () => void;
  openReels?: () => void;
  openExplore: () => void;
  openWonder?: () => void;
  openCreateMusic: () => void;
  openVenture: () => void;
  openAssistant: () => void;
  openTodayNotes: () => void;
}

const REELS_FILL = '#F43F5E';

type Row = readonly [
  id: string,
  name: AppIconName,
  label: string,
  fill: string,
  onPress: (() => void) | undefined,
];

/** All shortcuts that there are. */
export function homeQuickRail(
  home: HomeTexts,
  { shell }: CopyTree,
  to: HomeRailActions,
): QuickRailEntry[] {
  // This order is what shows when the server's rail names none of these ids.
  const rows: Row[] = [
    ['news', 'news', home.railNews, orbFill.news, to.openInsights],
    ['code', 'code', home.railCode, orbFill.code, to.openCreateCoding],
    ['market', 'rocket', home.railMarket, orbFill.market, to.openMarket],
    ['reels', 'play', home.railReels, REELS_FILL, to.openReels],
    ['explore', 'explore', shell.tabDiscover, orbFill.explore, to.openExplore],
    ['wonder', 'spark', shell.tabWonder, violet, to.openWonder],
    ['create', 'palette', home.railCreate, orbFill.create, to.openCreateMusic],
    ['opc', 'chart', home.railOpc, orbFill.opc, to.openVenture],
    ['agent', 'robot', home.railAgent, orbFill.agent, to.openAssistant],
    ['notes', 'note', home.railNotes, orbFill.notes, to.openTodayNotes],
  ];
  // Without openReels and openWonder, 8 of the 10 rows remain. The check also narrows onPress, so
  // an entry's action is never undefined.
  return rows.flatMap(([id, name, label, fill, onPress]) =>
    onPress ? [{ id, name, label, fill, onPress }] : [],
  );
}
