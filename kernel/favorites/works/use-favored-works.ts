import { workFavorites } from '@/kernel/creation/favorites/work-favorites';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { type CreateJobs, createJobs } from '@/kernel/creation/jobs/job-list';
import { usePublishPhases } from '@/kernel/creation/publish/use-publish-phases';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { createCell, type Source } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { matchesWords } from '@/kernel/surfaces/search/match-words';
import { favoredWorkLine } from './work-line';

/** A work that the user has starred, in the words of a language. */
export interface FavoredWork {
  id: string;
  job: CreateJob;
  title: string;
  line: string;
}

/** While nobody looks at them, the jobs are not asked for. */
const UNASKED: Source<CreateJobs> = createCell<CreateJobs>({
  rows: null,
  unread: false,
  find: () => null,
  isGone: () => false,
});

/** The latest star first. */
export function useFavoredWorks(isShown: boolean) {
  const signedIn = useSession().kind === 'signed-in';
  const locale = useLocale();
  const phases = usePublishPhases(useSessionIdentityKey());
  const ids = useValue(workFavorites);
  const { rows, unread } = useValue(isShown ? createJobs : UNASKED);

  const describe = (job: CreateJob): FavoredWork => ({
    id: job.id,
    job,
    title: resolveFriendlyJobTitle(job, locale),
    line: favoredWorkLine(phases, job, locale),
  });
  return {
    /** Null until they are known. */
    works: signedIn ? (joinWorks(ids, rows)?.map(describe) ?? null) : [],
    /** The jobs could not be read, and none were at hand. */
    unread,
    /** Starred or not. */
    hasWorks: rows === null || rows.length > 0,
    /** Also while the works themselves are not asked for. */
    hasStars: signedIn && ids !== null && ids.length > 0,
  };
}

/**
 * The starred works. Null while the jobs are being read, but without stars there is nothing to wait for. A star whose
 * work was deleted is ignored.
 */
export function joinWorks(
  ids: readonly string[] | null,
  jobs: readonly CreateJob[] | null,
): readonly CreateJob[] | null {
  if (ids?.length === 0) return [];
  return ids && jobs && ids.flatMap((id) => jobs.find((job) => job.id === id) ?? []);
}

export function matchesWork({ title, line, job }: FavoredWork, term: string): boolean {
  return matchesWords(term, title, job.summary ?? '', job.prompt ?? '', line);
}
