import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { buildWorks } from './build-works';
import { type CreationWorksRead, DEFAULT_TODAY_WORKS_READ } from './creation-work';
import { isDeletedWork, restoreDeletedWorks } from './deleted-works';
import { expectWorks, restoreWorksSnapshot } from './works-cache';

export { isDeletedWork, restoreDeletedWorks } from './deleted-works';
export {
  cachedWorks,
  clearCreationWorksSnapshot,
  dropTodayCreationWork,
  getCachedTodayCreationWorks,
  restoreWorksSnapshot,
} from './works-cache';

/** What the user has had made, newest first. A guest has nothing. A forced read asks the server in any case. */
export async function readTodayCreationWorks(
  locale: LocaleCode,
  { force = false } = {},
): Promise<CreationWorksRead> {
  if (!(await isSignedInSettled())) return DEFAULT_TODAY_WORKS_READ;
  const keep = expectWorks();
  const [{ rows, unread }, known] = await Promise.all([
    readCreateJobs({ force }),
    restoreWorksSnapshot(),
  ]);
  // What was there before is better than nothing, and stays on the device.
  if (unread) return { works: known.works, unread: known.works.length === 0 };
  const works = buildWorks(rows, locale).filter(({ id }) => !isDeletedWork(id));
  const read = { works, unread: false };
  return keep(read) ? read : DEFAULT_TODAY_WORKS_READ;
}

/** As many as there are, without building them. */
export async function countTodayCreationWorks(): Promise<number> {
  if (!(await isSignedInSettled())) return 0;
  const [{ rows, unread }, deleted] = await Promise.all([readCreateJobs(), restoreDeletedWorks()]);
  if (unread) return (await restoreWorksSnapshot()).works.length;
  return new Set(rows.map(({ id }) => id.trim()).filter((id) => id && !deleted.has(id))).size;
}
