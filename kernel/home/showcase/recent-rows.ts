import { openApp } from '@/kernel/apps/open-app';
import type { WorkToOpen } from '@/kernel/apps/open-work';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { buildCdnAssetUrl } from '@/kernel/env/asset-url';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { openDiscoverChannel } from '@/kernel/surfaces/links/explore-links';

/** An app, or a work that comes with the app, as the rail of what was opened last shows it. */
export interface RecentOpenView {
  id: string;
  appId?: string;
  title: string;
  /** What kind of work it is, where no app. */
  type?: string;
  /** When it was opened; of an app that the device knows no time for, what it is. */
  timeLabel: string;
  iconUrl?: string;
  /** Only what comes with the app brings its own. */
  onPress?: () => void;
}

const MUSIC_PRACTICE = 'app_2dc0b521c5';
const SKETCH_PROMPTS = 'app_ca81b7dd62';

/** For a guest who has opened nothing yet. Each leads to what it names. */
export function homeRecentOpens(
  home: HomeTexts,
  openWork: (work: WorkToOpen) => void,
): RecentOpenView[] {
  const { recentOpenedNow: now, recentOpenedToday: today, recentOpenedYesterday: before } = home;
  const work = (id: string, type: string, title: string, meta: string): RecentOpenView => ({
    id: `recent-${id}`,
    title,
    type,
    timeLabel: today,
    onPress: () =>
      openWork({ id, title, meta, type, cover: buildCdnAssetUrl(`/design/explore/${id}.jpg`) }),
  });
  return [
    appRow('recent-workshop', MUSIC_PRACTICE, now),
    appRow('recent-sketches', SKETCH_PROMPTS, now),
    work('nocturne', 'music', home.workNocturne, home.workNocturneMeta),
    work('comic', 'image', home.workComic, home.workComicMeta),
    appRow('recent-list', STARTER_APP_IDS.TICK_LIST, before),
    {
      id: 'recent-insights',
      title: home.railNews,
      type: 'article',
      timeLabel: before,
      onPress: () => openDiscoverChannel('insights'),
    },
  ];
}

/** Under the app's own name. */
function appRow(id: string, appId: string, timeLabel: string): RecentOpenView {
  const title = getStarterApps().find((app) => app.appId === appId)?.title ?? appId;
  return { id, appId, title, timeLabel, onPress: () => void openApp(appId, title) };
}
