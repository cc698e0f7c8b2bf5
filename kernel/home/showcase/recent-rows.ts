import { openApp } from '@/kernel/apps/open-app';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { HOME_SHOWCASE_TEXTS } from '@/kernel/i18n/modules/home-showcase/en';
import { textsNow } from '@/kernel/i18n/texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';

/** An app, or a work that comes with the app, as the rail of what was opened last shows it. */
export interface RecentOpenView {
  id: string;
  appId?: string;
  title: string;
  /** When it was opened; of an app that the device knows no time for, what it is. */
  timeLabel: string;
  iconUrl?: string;
  /** Only what comes with the app brings its own. */
  onPress?: () => void;
}

interface WorkSeed {
  id: string;
  title: string;
  meta: string;
}

const MUSIC_PRACTICE = 'app_2dc0b521c5';
const SKETCH_PROMPTS = 'app_ca81b7dd62';

/** For a guest who has opened nothing yet. */
export function homeRecentOpens(
  { home }: CopyTree,
  openWork: (work: WorkSeed) => void,
): RecentOpenView[] {
  const { recentOpenedNow: now, recentOpenedToday: today, recentOpenedYesterday: before } = home;
  const sketches = getStarterApps().find(({ appId }) => appId === SKETCH_PROMPTS);
  const news = {
    id: 'recent-insights',
    title: home.railNews,
    meta: textsNow(HOME_SHOWCASE_TEXTS).insightsMeta,
  };
  return [
    appRow('recent-workshop', MUSIC_PRACTICE, home.spaceWorkshop, now),
    appRow('recent-sketches', SKETCH_PROMPTS, sketches?.title ?? 'Sketch Prompts', now),
    {
      id: 'recent-nocturne',
      title: home.workNocturne,
      timeLabel: today,
      onPress: () => openCreateStudio('music'),
    },
    {
      id: 'recent-comic',
      title: home.workComic,
      timeLabel: today,
      onPress: () => openCreateStudio('coding'),
    },
    appRow('recent-deck', STARTER_APP_IDS.TICK_LIST, home.workDeck, before),
    { id: news.id, title: news.title, timeLabel: before, onPress: () => openWork(news) },
  ];
}

function appRow(id: string, appId: string, title: string, timeLabel: string): RecentOpenView {
  return { id, appId, title, timeLabel, onPress: () => void openApp(appId, title) };
}
