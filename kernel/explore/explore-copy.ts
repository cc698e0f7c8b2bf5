import type { TextsOf } from '@/kernel/i18n/define-texts';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { textsIn } from '@/kernel/i18n/texts';

export type ExploreCopy = TextsOf<typeof EXPLORE_TEXTS>;
export type ExploreFeedCopy = ExploreCopy['feed'];
export type ExploreDetailCopy = ExploreCopy['detail'];

type Named = string | null | undefined;

/** Pieces that come with the app and are known by the id of an app too. */
const SHOWCASE_ALIASES: Readonly<Record<string, string>> = {
  app_catgame: 'catgame',
  app_deck: 'ppt',
  app_workshop: 'apps-workshop',
  app_creative_studio: 'creative-studio',
};

export function getExploreCopy(locale: string): ExploreCopy {
  return textsIn(locale, EXPLORE_TEXTS);
}

/** For readers that choose the language themselves. @public */
export function exploreFeedCopy(locale: string): ExploreFeedCopy {
  return getExploreCopy(locale).feed;
}

export function exploreDetailCopy(locale: string): ExploreDetailCopy {
  return getExploreCopy(locale).detail;
}

/** A kind that is not known here is shown as it came. */
export function exploreDetailKindLabel(locale: string, kind: Named): string {
  return entryOf(getExploreCopy(locale).kinds, kind) ?? kind ?? '';
}

/** The server may add channels: one that is not known here is shown as it came. */
export function exploreDetailChannelLabel(locale: string, channel: Named): string {
  return entryOf(getExploreCopy(locale).channels.names, channel) ?? channel ?? '';
}

/** The server writes kinds and channels as tags, in English: those known here read in the reader's language. */
export function exploreTagLabel(locale: string, tag: string): string {
  const [english, own] = [getExploreCopy('en'), getExploreCopy(locale)];
  return (
    sameEntry(tag, english.kinds, own.kinds) ??
    sameEntry(tag, english.channels.names, own.channels.names) ??
    tag
  );
}

function sameEntry<Key extends string>(
  text: string,
  english: Readonly<Record<Key, string>>,
  own: Readonly<Record<Key, string>>,
): string | undefined {
  const key = (Object.keys(english) as Key[]).find((known) => english[known] === text);
  return key && own[key];
}

export function getExploreChannelSubtitle(locale: string, key: Named): string {
  const { subtitles, subtitleFallback } = getExploreCopy(locale).channels;
  return entryOf(subtitles, key) ?? subtitleFallback;
}

/** What a piece that comes with the app is about; undefined for any other. */
export function showcaseDetailBody(id: string, locale: string): string | undefined {
  const name = id.trim();
  return entryOf(getExploreCopy(locale).showcaseWorks, entryOf(SHOWCASE_ALIASES, name) ?? name);
}

/** The key comes from outside: "constructor" is no entry. */
function entryOf(table: Readonly<Record<string, string>>, key: Named): string | undefined {
  return key && Object.hasOwn(table, key) ? table[key] : undefined;
}
