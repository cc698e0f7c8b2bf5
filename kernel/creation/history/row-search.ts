import { friendlyKindLabel, friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { matchesWords } from '@/kernel/surfaces/search/match-words';
import { builtOnce } from './built-once';
import type { HistoryWork } from './rows';

/** Whether each word stands somewhere in what the row says and what was asked for. */
export function matchesCreateSearch(
  work: HistoryWork,
  search: string,
  locale: LocaleCode,
): boolean {
  return matchesWords(search, wordsOf(work, locale));
}

/** Of every work there is, where rows are only built of those in view. */
const wordsOf = builtOnce((work: HistoryWork, locale) => {
  const isJob = 'preview' in work;
  return [
    isJob ? resolveFriendlyJobTitle(work, locale) : work.title,
    isJob ? friendlyKindLabel(work.kind, locale) : work.body,
    friendlyStatusLabel(work.status, locale),
    isJob && work.summary,
    work.prompt,
  ]
    .filter(Boolean)
    .join(' ');
});
