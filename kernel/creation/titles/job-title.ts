/*
 * Finds a job's title by trying its texts from the most specific to the most general. Each
 * candidate passes through a filter that turns an unusable text into an empty string, so the chain
 * of || moves on to the next one. The chain ends in a fixed text for the kind.
 */
import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { textsIn } from '@/kernel/i18n/texts';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { isMicroappKind } from './job-labels';
import { isDevPlaceholderTitle, isGenericTitle } from './placeholder-title';
import { titleFromPrompt } from './title-from-prompt';

/**
 * Undefined is part of the value type because a language may have no wording, which forces lookups
 * to allow for that.
 */
type Wordings = Readonly<Record<string, { title?: string; summary?: string } | undefined>>;

/** A job, a work or a note, as far as its title is concerned. */
export interface TitledJob {
  kind?: string;
  status?: string;
  title?: string;
  summary?: string;
  prompt?: string;
  i18n?: Wordings;
  title_zh?: string;
  title_en?: string;
}

type UsualTitle = keyof TextsOf<typeof CREATION_TEXTS>['labels']['titles'];

/**
 * Microapp kinds are absent because they are sorted out before this lookup. A Map also keeps a
 * kind such as "constructor" from matching an inherited object property.
 */
const USUAL_TITLES = new Map<string, UsualTitle>([
  ['visual', 'visual'],
  ['image', 'visual'],
  ['music', 'music'],
  ['audio', 'music'],
  ['video', 'video'],
  ['manga', 'manga'],
  ['comic', 'manga'],
  ['podcast', 'podcast'],
  ['text', 'text'],
  ['writing', 'text'],
  ['analysis', 'analysis'],
  ['notes', 'notes'],
]);

/**
 * What a job is called on screen: the best of its own texts, or a usual title for its kind. Never empty. Views hand in
 * their locale, or the title keeps the old language.
 */
export function resolveFriendlyJobTitle(job: TitledJob, locale: string = activeLocale()): string {
  // An empty kind counts as missing too, so a job with nothing usable and no kind ends as a
  // picture.
  const kind = job.kind || 'visual';
  const isApp = isMicroappKind(kind);
  const code = normalizeSupportedLocale(locale);
  // Any Chinese variant may borrow the zh wording, and other languages borrow the English one. For
  // "de-AT", the German wording is still tried before this.
  const spoken = code.startsWith('zh')
    ? job.i18n?.zh?.title || job.title_zh
    : job.i18n?.en?.title || job.title_en;
  return (
    (isApp && accept(getLocalizedAppCopy(job, locale).title)) ||
    accept(job.i18n?.[code]?.title) ||
    accept(spoken) ||
    acceptOwn(job.title) ||
    acceptOwn(job.summary) ||
    acceptWish(titleFromPrompt(job.prompt, isApp)) ||
    textsIn(locale, CREATION_TEXTS).labels.titles[
      isApp ? 'app' : (USUAL_TITLES.get(kind) ?? 'creation')
    ]
  );
}

/**
 * Empty or missing text counts as a placeholder, so it needs no check here.
 */
function accept(text: string | undefined): string {
  const title = cleanAppNomenclature(text);
  return isDevPlaceholderTitle(title) || isGenericTitle(title) ? '' : title;
}

/**
 * The job's raw texts are sanitized before they are judged; the translated wordings go straight to
 * accept.
 */
function acceptOwn(text: string | undefined): string {
  return accept(sanitizeUserFacingText(text));
}

function acceptWish(title: string): string {
  return title.length < 2 || isDevPlaceholderTitle(title) ? '' : title;
}
