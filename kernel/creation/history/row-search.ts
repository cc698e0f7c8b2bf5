import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { friendlyKindLabel, friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { matchesWords } from '@/kernel/surfaces/search/match-words';
import { builtOnce } from './built-once';

/** Whether each word stands somewhere in what the row says and what was asked for. */
export function matchesCreateSearch(work: CreateJob, search: string, locale: LocaleCode): boolean {
  return matchesWords(search, wordsOf(work, locale));
}

/** The words to search in. They are built from the job itself, since rows exist only for what is on the screen. */
const wordsOf = builtOnce((job: CreateJob, locale) =>
  [
    resolveFriendlyJobTitle(job, locale),
    friendlyKindLabel(job.kind, locale),
    friendlyStatusLabel(job.status, locale),
    job.summary,
    job.prompt,
  ]
    .filter(Boolean)
    .join(' '),
);
