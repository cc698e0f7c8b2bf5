/*
 * Follows the works through one subscription while a job is deleted and the language changes. The
 * fake server must have its answer before the subscription, which sets off the read.
 */
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { markWorkDeleted } from './deleted-works';
import { cachedWorks } from './today-works';

test('the works follow from the jobs, in the language of the app', async () => {
  signInAs('ana');
  const i18n = { en: { title: 'Waves' }, de: { title: 'Wellen' } };
  const items = ['a', 'b'].map((job_id) => ({
    job_id,
    kind: 'music',
    status: 'completed',
    artifact: { title: 'Waves', i18n },
  }));
  server.answer(CREATION_JOBS_PATH, { ok: true, data: { items } });
  const seen: (string[] | undefined)[] = [];
  const leave = cachedWorks.subscribe(({ works }) =>
    seen.push(works?.map(({ id, title }) => `${id} ${title}`)),
  );
  await settle();
  markWorkDeleted('a');
  setActiveLocale('de');
  // Only the last three reports count, so earlier ones, such as those before the answer, may vary
  // in number.
  expect(seen.slice(-3)).toEqual([['a Waves', 'b Waves'], ['b Waves'], ['b Wellen']]);
  // Neither the deletion nor the new language may cause a second request.
  expect(server.received).toHaveLength(1);
  expect(cachedWorks.get()).toBe(cachedWorks.get());
  leave();
  // The locale is shared state, so it is put back for whatever runs next.
  setActiveLocale('en');
});
