/*
 * Builds the fixed set of posters from the texts of the current language. Each row names either a
 * starter app or a type of work, and that one value decides the poster's type, whether it has an
 * `appId`, and what a press does. Apps are opened here, while other works go to the callback.
 */
import { openApp } from '@/kernel/apps/open-app';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { buildCdnAssetUrl } from '@/kernel/env/asset-url';
import type { HomeTexts } from '@/kernel/i18n/english/home';

/** A work that comes with the app. */
export interface HomePoster {
  id: string;
  title: string;
  meta: string;
  tag: string;
  type: string;
  cover: string;
  createdAt: string;
  appId?: string;
  onPress: () => void;
}

interface ShowcaseWork {
  id: string;
  title: string;
  meta: string;
  tag: string;
  type: string;
}

/**
 * `what` holds an app id or a type. The three words are title, meta and tag, in that order.
 */
type Row = readonly [id: string, what: string, time: string, ...words: [string, string, string]];

/** The apps among them run; how any other work is opened is the screen's. */
export function homePosters(
  texts: HomeTexts,
  openWork: (work: ShowcaseWork) => void,
): HomePoster[] {
  const { ROUTINE_TRACKER, TICK_LIST, DEEP_WORK_TIMER } = STARTER_APP_IDS;
  const works: Row[] = [
    [
      'nocturne',
      'music',
      '09:30',
      texts.workNocturne,
      texts.workNocturneMeta,
      texts.workNocturneTag,
    ],
    ['comic', 'image', '10:15', texts.workComic, texts.workComicMeta, texts.workComicTag],
    ['fitness', ROUTINE_TRACKER, '08:00', texts.workFit, texts.workFitMeta, texts.workFitTag],
    ['ppt', TICK_LIST, '07:45', texts.workDeck, texts.workDeckMeta, texts.workDeckTag],
    ['mind', DEEP_WORK_TIMER, '07:20', texts.workMind, texts.workMindMeta, texts.workMindTag],
    ['novel', 'article', '06:50', texts.workNovel, texts.workNovelMeta, texts.workNovelTag],
  ];
  return works.map(([id, what, time, title, meta, tag]) => {
    // The prefix alone tells the two apart: 'image' stays the type of the comic, while an id with
    // `app_` gives the type 'app'. The row's `id` also names its cover file, so the two change
    // together.
    const appId = what.startsWith('app_') ? what : undefined;
    return {
      id,
      title,
      meta,
      tag,
      type: appId ? 'app' : what,
      cover: buildCdnAssetUrl(`/design/explore/${id}.jpg`),
      createdAt: `2026-09-06T${time}:00.000Z`,
      ...(appId && { appId }),
      onPress: () =>
        appId ? void openApp(appId, title) : openWork({ id, title, meta, tag, type: what }),
    };
  });
}
