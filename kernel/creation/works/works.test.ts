/*
 * Checks how jobs become works: which are merged, in what order they come, what identifies an app
 * and which address may be its cover. The job helper supplies a finished song, and each case
 * overrides just the fields it is about.
 */
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import { sanitizeSnapshotWork } from '@/kernel/creation/jobs/clean-kept-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { buildWorks } from './build-works';
import type { CreationWork } from './creation-work';
import { resolveWorkCover } from './work-cover';
import { extractWorkFingerprint } from './work-fingerprint';

/**
 * Progress is a fraction here, whereas works carry percent: 1 becomes 100.
 */
const job = (id: string, fields: Partial<CreateJob> = {}): CreateJob => ({
  id,
  kind: 'music',
  status: 'completed',
  progress: 1,
  preview: false,
  title: 'Night song',
  createdAt: '2026-12-01T09:00:00Z',
  ...fields,
});

/**
 * A sample for the fingerprint cases. Its id "job_a1" does not look like that of an app, so only
 * the overridden fields can make it one.
 */
const [work] = buildWorks([job('job_a1')], 'en') as [CreationWork];

test('two songs of one title are two works, newest first', () => {
  // The ids " a " and "a" are the same once trimmed, and the blank one gives no work, so four jobs
  // leave two. The later update puts "b" first, and 0.456 is rounded to 46.
  const jobs = [
    job(' a '),
    job('b', { updatedAt: '2026-12-02T09:00:00Z', status: 'running', progress: 0.456 }),
    job('a'),
    job(' '),
  ];
  expect(buildWorks(jobs, 'en').map(({ id, progress }) => [id, progress])).toEqual([
    ['b', 46],
    ['a', 100],
  ]);
});

test('an app that was asked for again is one work, as far as the further of both', () => {
  const app = { kind: 'code' as const, title: '喝水打卡' };
  // The titles differ, but 喝水 and 饮水 both belong to the water tracker scenario, so the two jobs
  // share a fingerprint.
  const works = buildWorks(
    [
      job('a', { ...app, status: 'running', progress: 0.4, createdAt: '2026-12-03T09:00:00Z' }),
      job('b', { ...app, title: '每日饮水', coverUrl: 'https://a.example/c.png' }),
    ],
    'zh',
  );
  // The finished job gives the id and the status, the newer one the date.
  expect(works).toMatchObject([
    { id: 'b', status: 'completed', progress: 100, createdAt: '2026-12-03T09:00:00Z' },
  ]);
});

// In turn: a scenario wins over the title; 做一个计时工具 loses its beginning and ending and keeps 计时,
// just long enough at two characters; 应用 is stripped to nothing, so the lowercased app id decides;
// a song keeps its own id although its title names a scenario.
test.each<[Partial<CreationWork>, string]>([
  [{ kind: 'coding', title: '记账小微应用' }, 'microapp:scenario:accounting'],
  [{ kind: 'coding', title: '做一个计时工具' }, 'microapp:title:计时'],
  [{ kind: 'coding', title: '应用', id: 'App_ab12' }, 'microapp:id:app_ab12'],
  [{ kind: 'music', title: '记账之歌' }, 'id:job_a1'],
])('%j is known by "%s"', (fields, fingerprint) => {
  // The prompt is searched for scenarios as well, so it is cleared to let the title and id decide.
  expect(extractWorkFingerprint({ ...work, prompt: undefined, ...fields })).toBe(fingerprint);
});

test.each<[string, Partial<CreationWork>, string]>([
  [
    'a film is no cover',
    { coverUrl: 'https://a.io/c.MP4?x=1', imageUrl: 'https://a.io/i.png' },
    'i.png',
  ],
  ['a folder tells', { kind: 'music', mediaUrl: 'https://a.io/covers/9' }, 'covers/9'],
  ['an unknown file may be a picture', { kind: 'visual', mediaUrl: 'https://a.io/9' }, '9'],
  ['but not that of a song', { kind: 'music', mediaUrl: 'https://a.io/9' }, ''],
])('%s', (_, fields, cover) => {
  // An empty expectation stays empty instead of turning into the bare host.
  expect(resolveWorkCover({ kind: 'music', ...fields })).toBe(cover && `https://a.io/${cover}`);
});

test('a family tree that got the page of another app gets its own', () => {
  const stray = job('job_a1', {
    title: '家族族谱',
    mediaUrl: `/apps/x/${STARTER_APP_IDS.TRIP_EXPENSES}/index.html`,
  });
  const page = getStarterApps().find(({ appId }) => appId === STARTER_APP_IDS.LINEAGE_BOOK)?.cdnUrl;
  // If the starter app had no page, the comparison below would expect undefined, so the page is
  // checked first.
  expect(page).toBeTruthy();
  expect(sanitizeSnapshotWork(stray)).toMatchObject({ mediaUrl: page });
});
