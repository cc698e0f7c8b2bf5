/*
 * Runs the shared lists of recommendations against a fake server and a fake store of the device,
 * with a clock that the tests move by hand. A request goes out only after its window has closed,
 * so calls that need an answer pass through `after`, and `bodies` then shows what was sent. The
 * lists and their limits are held by the module and not by a test, which is why each test uses ids
 * of its own. A new test should do the same, or an earlier limit may turn up in its request.
 */
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { RECOMMENDATIONS_BATCH_PATH } from './recommendation-batch';
import {
  getCachedSectionRecommendations,
  getChannelRecommendations,
  getSectionRecommendations,
  seedRecommendationsCache,
} from './recommendations';

const rows = (...titles: string[]) => titles.map((title) => ({ id: title, title }));
const answer = (lists: object) => server.answer(RECOMMENDATIONS_BATCH_PATH, { data: lists });
const bodies = () => server.received.map(({ body }) => body);

/** Lets the window close and the answer come. */
async function after<T>(list: Promise<T>): Promise<T> {
  // Pending promises run first, so that a timer set only after an await exists before the clock
  // moves.
  await settle();
  jest.advanceTimersByTime(16);
  return list;
}

test('what the last run of the app left is shown, and all that a start shows is asked for', async () => {
  const keep = (id: string, value: unknown) =>
    device.values.set(`orvanta:recs:snapshot:sec:${id}:en`, JSON.stringify(value));
  keep('wonder_board', rows('Old'));
  keep('home_hero', rows('Old'));
  keep('home_hot', 'no list');
  // Null although the device holds a list: nothing has been read from there yet.
  expect(getCachedSectionRecommendations('wonder_board')).toBeNull();
  seedRecommendationsCache({ home_hero: rows('New') });
  await settle();
  expect(getCachedSectionRecommendations('home_hero')).toEqual(rows('New'));
  // What was stored is a text and no list, so `readRecommendations` turns it down.
  expect(getCachedSectionRecommendations('home_hot')).toBeNull();
  expect(await after(getSectionRecommendations('wonder_board'))).toEqual(rows('Old'));
  expect(await getSectionRecommendations('home_hero')).toEqual(rows('New'));
  // "home_hero" is missing because its seeded list still counts as fresh.
  expect(bodies()).toEqual([{ sections: ['wonder_board'], limit: 10, locale: 'en' }]);
});

test('what is asked for at one moment goes out as one request', async () => {
  answer({ sections: { a: rows('1', '2', '3'), b: rows('4') } });
  const lists = await after(
    Promise.all([
      getSectionRecommendations('a', { limit: 2 }),
      getSectionRecommendations('b', { limit: 6 }),
      getSectionRecommendations('a', { limit: 1 }),
      getChannelRecommendations('a', { limit: 3 }),
    ]),
  );
  // The caller with a limit of 1 gets three rows too, since the list is shared and isn't cut. The
  // channel "a" is empty because the answer has no `channels`: sections and channels with the same
  // id are kept apart.
  expect(lists).toEqual([rows('1', '2', '3'), rows('4'), rows('1', '2', '3'), []]);
  // One limit serves the whole batch, the largest of 2, 6, 1 and 3.
  expect(bodies()).toEqual([{ sections: ['a', 'b'], channels: ['a'], limit: 6, locale: 'en' }]);
  await after(getChannelRecommendations('c'));
  expect(bodies()[1]).toEqual({ channels: ['c'], limit: 10, locale: 'en' });
});

test('a list is fresh for 45 seconds, and is shown for longer while there is no better one', async () => {
  answer({ sections: { d: rows('1') } });
  await after(getSectionRecommendations('d'));
  const ask = (options?: object) => after(getSectionRecommendations('d', options));
  jest.advanceTimersByTime(44_900);
  // A larger limit alone doesn't ask again while the list is fresh.
  expect(await ask({ limit: 20 })).toEqual(rows('1'));
  expect(bodies()).toHaveLength(1);
  expect(await ask({ forceRefresh: true })).toEqual(rows('1'));
  expect(bodies()).toHaveLength(2);
  jest.advanceTimersByTime(45_000);
  // An empty list, a wrong type or a missing section doesn't replace the rows at hand, nor does it
  // make them fresh: every round asks again.
  for (const lists of [{ sections: { d: [] } }, { sections: { d: 'text' } }, {}, 'text', null]) {
    answer(lists as object);
    expect(await ask()).toEqual(rows('1'));
  }
  server.answer(RECOMMENDATIONS_BATCH_PATH, { error: 'no' }, 500);
  expect(await ask()).toEqual(rows('1'));
  // Two from before, five from the loop and one for the 500.
  expect(bodies()).toHaveLength(8);
});

test('lists that came along with another answer are kept, also for the next start', async () => {
  seedRecommendationsCache({ e: [...rows('1'), 'text', null], f: [], g: 'text' }, undefined);
  await settle();
  expect(getCachedSectionRecommendations('e')).toEqual(rows('1'));
  expect(getCachedSectionRecommendations('f')).toBeNull();
  expect(getCachedSectionRecommendations('g')).toBeNull();
  // Neither "f" nor "g" leaves an entry on the device, and the entries of "e" that are no records
  // are gone.
  expect([...device.values]).toEqual([
    ['orvanta:recs:snapshot:sec:e:en', JSON.stringify(rows('1'))],
  ]);
});
