import { STARTER_APP_IDS as ids } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';

interface PresetApp {
  appId: string;
  name: string;
}

/** The name of an app that is in no list. All others get their names from the lists. */
const FORGED_NAME = 'Tidemark';
const OTHERS = [
  ids.DEEP_WORK_TIMER,
  ids.ROUTINE_TRACKER,
  ids.TICK_LIST,
  ids.LINEAGE_BOOK,
  ids.TRIP_EXPENSES,
];

/** Apps with which its tools can be tried, as the shelves call them. */
export function presetApps(locale: string): PresetApp[] {
  const starters = getStarterApps(locale);
  const nameOf = (appId: string) => starters.find((app) => app.appId === appId)?.title ?? appId;
  return [
    { appId: ids.FORGED_SAMPLE, name: FORGED_NAME },
    ...OTHERS.map((appId) => ({ appId, name: nameOf(appId) })),
  ];
}
