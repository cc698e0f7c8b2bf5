import { buildSettings } from '@/kernel/env/build-settings';
import { textOf } from '@/kernel/net/fields';
import { resolveArtCanvasTitle } from './art-canvas-title';

type Titled = readonly object[];

const MOST_TITLES = 6;
const MOST_LIVE = 2;
const LONGEST_TITLE = 24;

/** The title of sample works, which follows a person's name. */
const SAMPLE_CANVAS = /的原创数字画卷|['’]s original digital (?:art )?canvas/i;
const WISH = /^(?:帮我开发一个|开发一个|做一个|设计一个|帮我做个|帮我开发|帮我做)\s*/;
const LAST_APP_WORDS = /(?:微应用|微應用|小程序|小程式)+$/;
const APP_WORDS = /微应用|微應用|小程序|小程式/g;
const ENGLISH_APP_WORDS = /\b(?:microapp|mini-?app)s?\b/gi;
/** Instructions that somebody took for a title. */
const UNFIT = /^(?:要求[：:]|1[.、])|[\r\n]|多种类型的贝壳|设计一个一个|基本功能/;

/** The chips below the engine: a title or two of what is new, then the app's own suggestions. */
export function overlayHomeSuggest(
  base: readonly string[],
  feed: Titled,
  apps: Titled,
  limit = MOST_TITLES,
): readonly string[] {
  const most = limit > 0 ? limit : MOST_TITLES;
  const taken = new Set<string>();
  const take = (texts: readonly (string | null)[], upTo: number) => {
    for (const text of texts) {
      if (taken.size >= upTo) return;
      const title = text && cleanTitle(text);
      if (title) taken.add(title);
    }
  };
  take([...feed, ...apps].map(titleOf), Math.min(MOST_LIVE, most));
  take(base, most);
  return taken.size > 0 ? [...taken] : base;
}

function titleOf(row: object): string | null {
  return textOf(row, 'title');
}

/** Null for what does not read like a suggestion. */
function cleanTitle(text: string): string | null {
  const title = SAMPLE_CANVAS.test(text) ? resolveArtCanvasTitle() : withoutFiller(text);
  return title === '' || title.length > LONGEST_TITLE || UNFIT.test(title) ? null : title;
}

function withoutFiller(text: string): string {
  return text
    .replace(demoWords(), '')
    .trim()
    .replace(WISH, '')
    .replace(LAST_APP_WORDS, '')
    .replace(APP_WORDS, '应用')
    .replace(ENGLISH_APP_WORDS, 'App')
    .trim();
}

/** Names of people who do not exist, and what testers write. Whole words: "Latest news" is none of them. */
function demoWords(): RegExp {
  const words = [...buildSettings.demoPersonaWords.filter(Boolean), 'test', 'demo'];
  const latin = words.filter((word) => /^\w/.test(word)).join('|');
  const others = words.filter((word) => !/^\w/.test(word));
  const letter = '[a-z0-9\\u00c0-\\u024f]';
  const names = [`(?<!${letter})(?:${latin})(?!${letter})`, ...others].join('|');
  return new RegExp(`(?:${names})(?:的|['’]s\\s*)?`, 'gi');
}
