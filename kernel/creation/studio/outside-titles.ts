import { fetchDiscoverFeed } from '@/kernel/bff/discover/feed';
import { getChannelRecommendations } from '@/kernel/bff/recommendations/recommendations';
import { resolveArtCanvasTitle } from '@/kernel/creation/art-canvas-title';
import { buildSettings } from '@/kernel/env/build-settings';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textOf } from '@/kernel/net/fields';

const CHANNEL = 'creative';
const LIMIT = 8;
const LONGEST_TITLE = 20;
const SHORTEST_TITLE = 2;

/** Behind the name of whom the sample works were made for. */
const SAMPLE_CANVAS = '的原创数字画卷';
const UNFIT = /^(?:要求|1\.)|贝壳|test/i;
const WISH = /^(?:帮我开发一个|开发一个|做一个|设计一个)\s*/;
const APP_WORDS = /(?:微应用|小程序)+$/;

/** A title of somebody's work, made fit for a small card; null for one that can't be. */
export function sanitizeSparkTitle(text: string, locale: string): string | null {
  const title = text.trim();
  if (title === '' || title.length > LONGEST_TITLE || /[\r\n]/.test(title)) return null;
  if (title.includes(SAMPLE_CANVAS)) return resolveArtCanvasTitle(locale);
  const names = buildSettings.demoPersonaWords.filter(Boolean);
  const lowered = title.toLowerCase();
  if (UNFIT.test(title) || names.some((name) => lowered.includes(name))) return null;
  const short = title.replace(WISH, '').replace(APP_WORDS, '').trim();
  return short.length < SHORTEST_TITLE ? null : short;
}

export function titlesOf(items: readonly object[] | null, locale: string): readonly string[] {
  return (items ?? []).flatMap((item) => {
    const title = sanitizeSparkTitle(textOf(item, 'title') ?? '', locale);
    return title === null ? [] : [title];
  });
}

/** Those of the first list that has any which are fit. */
export async function loadTitles(locale: LocaleCode): Promise<readonly string[]> {
  const recommended = await getChannelRecommendations(CHANNEL, { limit: LIMIT });
  const titles = titlesOf(recommended, locale);
  if (titles.length > 0) return titles;
  const feeds = await Promise.all([fetchDiscoverFeed(CHANNEL), fetchDiscoverFeed()]);
  return feeds.map((feed) => titlesOf(feed, locale)).find(({ length }) => length > 0) ?? [];
}
