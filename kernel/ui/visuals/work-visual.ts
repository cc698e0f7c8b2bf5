/*
 * Settles which type a work has and what icon, colour and label go with it. The hints are tried
 * from the surest to the vaguest: the type word of the record, then the app ids, then the words in
 * tag, title and meta. The first that matches decides, and a work without any usable hint is an
 * article. Nothing is kept between calls; only the label depends on the language.
 */
import { isPublicAppId } from '@/kernel/env/app-id';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { holdsWord } from '@/kernel/i18n/holds-word';
import { textsIn } from '@/kernel/i18n/texts';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { palette } from '@/kernel/ui/theme/palette';
import {
  APP_WORDS,
  ARTICLE_WORDS,
  CODING_WORDS,
  IMAGE_WORDS,
  MUSIC_WORDS,
  PICTURE_WORDS,
  VIDEO_WORDS,
} from './work-words';

/**
 * Taken from the keys of the texts, so a type added there does not compile until LOOKS has an
 * entry for it.
 */
export type WorkType = keyof TextsOf<typeof UI_TEXTS>['workTypes'];

type Hint = string | null | undefined;

/** What is known of a work; any of it may be missing. */
interface WorkHints {
  /** A type word of the record that the work comes from. */
  type?: Hint;
  appId?: Hint;
  id?: Hint;
  tag?: Hint;
  title?: Hint;
  meta?: Hint;
}

export interface WorkVisual {
  type: WorkType;
  icon: AppIconName;
  color: string;
  label: string;
}

const LOOKS: Record<WorkType, Pick<WorkVisual, 'icon' | 'color'>> = {
  app: { icon: 'rocket', color: palette.sky },
  video: { icon: 'play', color: palette.rose },
  music: { icon: 'music', color: palette.violet },
  image: { icon: 'photo', color: palette.cyan },
  article: { icon: 'doc', color: palette.amber },
};

/**
 * The keys must be in lower case, since the word is lowered before it is looked up. A word that is
 * not listed is no error: the other hints decide then.
 */
const TYPE_WORDS = new Map<string, WorkType>([
  ['image', 'image'],
  ['visual', 'image'],
  ['photo', 'image'],
  ['video', 'video'],
  ['manga', 'video'],
  ['music', 'music'],
  ['audio', 'music'],
  ['article', 'article'],
  ['note', 'article'],
  ['app', 'app'],
  ['game', 'app'],
]);

export function resolveWorkType({ type, appId, id, tag, title, meta }: WorkHints): WorkType {
  const named = TYPE_WORDS.get(type?.toLowerCase() ?? '');
  if (named) return named;
  if (appId && isPublicAppId(appId)) return 'app';
  // An id needs only the prefix, so "app_stub" is an app, whereas appId has to pass the full
  // check.
  if (id && (isPublicAppId(id) || id.startsWith('app_'))) return 'app';
  // The space keeps the last word of one part from growing together with the first of the next,
  // which would hide short words such as "ep".
  return typeOfWords([tag, title, meta].map((part) => part ?? '').join(' '));
}

/** In this order: a text often holds words of several types. */
function typeOfWords(text: string): WorkType {
  // Must come before video and music, or a poster for a film would become a video. With a coding
  // word the step is skipped, and a picture word counts again only after those two.
  if (holdsWord(text, IMAGE_WORDS) && !holdsWord(text, CODING_WORDS)) return 'image';
  if (holdsWord(text, VIDEO_WORDS)) return 'video';
  if (holdsWord(text, MUSIC_WORDS)) return 'music';
  if (holdsWord(text, PICTURE_WORDS)) return 'image';
  if (holdsWord(text, ARTICLE_WORDS)) return 'article';
  return holdsWord(text, APP_WORDS) ? 'app' : 'article';
}

export function resolveWorkVisual({
  locale,
  ...work
}: WorkHints & { locale?: string | null }): WorkVisual {
  const type = resolveWorkType(work);
  // The locale was split off above, so only hints reach the resolver.
  return { type, ...LOOKS[type], label: getWorkTypeLabel(type, locale) };
}

/** Empty for a type that is none of ours. */
export function getWorkTypeLabel(type: string, locale?: string | null): string {
  // A plain lookup would also find inherited names such as "constructor".
  if (!Object.hasOwn(UI_TEXTS.english.workTypes, type)) return '';
  return textsIn(locale ?? activeLocale(), UI_TEXTS).workTypes[type as WorkType];
}
