/*
 * Checks how the store of improved pages counts versions, forgets an app and treats damaged data.
 * The tests go through the real storage calls, so each one leaves its keys behind and the two
 * tests use different app ids.
 */
import { setKv } from '@/kernel/storage/kv-store';
import {
  clearEvolvedApp,
  getEvolvedAppHtml,
  getEvolvedAppRecord,
  hasEvolvedApp,
  saveEvolvedAppHtml,
} from './evolved-app-store';

test('each save is a version with its wish, until the app has its own page back', async () => {
  await saveEvolvedAppHtml(' app_a ', '<p>1</p>', ' a chart ', 'Added: chart');
  await saveEvolvedAppHtml('app_a', '<p>2</p>', 'a csv file');
  // Ids are trimmed before a key is built, so ' app_a ', 'app_a' and 'app_a ' all meet in one
  // record.
  expect(await getEvolvedAppHtml('app_a ')).toBe('<p>2</p>');
  expect(await getEvolvedAppRecord('app_a')).toMatchObject({
    appId: 'app_a',
    version: 2,
    html: '<p>2</p>',
    history: [
      { version: 1, prompt: 'a chart' },
      { version: 2, prompt: 'a csv file' },
    ],
  });
  await clearEvolvedApp('app_a');
  expect([await hasEvolvedApp('app_a'), await getEvolvedAppRecord('app_a')]).toEqual([false, null]);
  // Clearing removed the record too, so the count starts again at 0 + 1.
  expect((await saveEvolvedAppHtml('app_a', '<p>3</p>', 'x'))?.version).toBe(1);
});

test.each(['[1]', '7', 'no JSON'])('a record that reads %p is none', async (stored) => {
  await setKv('evolved_app_meta:app_b', stored);
  // A page of nothing but white space counts as no page.
  await setKv('evolved_app_code:app_b', ' \n');
  expect([await getEvolvedAppRecord('app_b'), await getEvolvedAppHtml('app_b')]).toEqual([
    null,
    null,
  ]);
  expect(await saveEvolvedAppHtml('app_b', '<p></p>', 'x')).toMatchObject({ version: 1 });
});
