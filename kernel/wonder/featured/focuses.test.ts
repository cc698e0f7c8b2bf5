/*
 * Checks how raw feed and recommendation items become focuses, how a short list is topped up, and
 * how a step count picks the focus that leads. The pure functions get small lists whose ids are
 * single letters, so a whole order can be compared as one string. The reading test goes through
 * the fake server and a fake clock instead.
 */
import { DISCOVER_FEED_PATH } from '@/kernel/bff/discover/feed';
import { RECOMMENDATIONS_BATCH_PATH } from '@/kernel/bff/recommendations/recommendation-batch';
import { server } from '@/testing/fake-server';
import { arrangeFocuses, topUpFocuses } from './arrange-focuses';
import { focusFromDiscover, focusFromRecommendation, type WonderFocus } from './focus';
import { readWonderFocuses } from './read-focuses';

const focus = (id: string): WonderFocus => ({ id, title: id, body: '', live: true });
/**
 * Spreads the string into characters, so some('ab') gives two focuses with the ids a and b; idsOf
 * joins them back into 'ab'.
 */
const some = (ids: string) => [...ids].map(focus);
const idsOf = (focuses: readonly WonderFocus[]) => focuses.map(({ id }) => id).join('');

test.each<[object, string]>([
  [{ detail: ' Tips ', subtitle: 'Sub' }, 'Tips'],
  [{ subtitle: 'Sub', meta: 'App' }, 'Sub'],
  [{ detail: ' ', subtitle: 'Sub' }, 'usual'],
  [{}, 'usual'],
])('the words about a recommended work with %j are %j', (item, body) => {
  expect(focusFromRecommendation({ id: 'a', title: 'A', ...item }, 'usual')?.body).toBe(body);
});

test('a work keeps its app, and no picture that is none', () => {
  const app = { appId: 'app_x', cdnUrl: 'https://a.example/x.html' };
  const item = { id: 'a', title: ' A ', hot: '12', cover: 'https://a.example/song.mp3', ...app };
  // toEqual treats a key that holds undefined like a missing one, so the cover may be absent or
  // undefined here, but the audio link must not come through.
  expect(focusFromDiscover(item, 'usual')).toEqual({
    ...{ id: 'a', title: 'A', body: 'usual', meta: '12', live: true },
    ...app,
  });
  expect(focusFromRecommendation({ id: 7, title: 'A' }, 'usual')).toBeNull();
});

test('without recommendations the newest works stand in front, nine at most', async () => {
  const items = Array.from({ length: 12 }, (_, at) => ({ id: `d-${at}`, title: `Work ${at}` }));
  server.answer(RECOMMENDATIONS_BATCH_PATH, { data: { sections: {} } });
  // The empty creative channel sends the reader on to its second feed request, where twelve works
  // wait and nine are kept.
  server.answer(`${DISCOVER_FEED_PATH}?channel=creative`, { ok: true, data: { items: [] } });
  server.answer(DISCOVER_FEED_PATH, { ok: true, data: { items } });
  const reading = readWonderFocuses(true, 'en');
  // The read is started first and awaited only after the clock has moved, so that a timer it waits
  // on can fire.
  await jest.advanceTimersByTimeAsync(100);
  expect(await reading).toHaveLength(9);
});

test('a short list is filled up to four, and none stands there twice', () => {
  expect(idsOf(topUpFocuses(some('ab'), some('bcdef')))).toBe('abcd');
  expect(idsOf(topUpFocuses(some('abcde'), some('x')))).toBe('abcde');
});

// With four works, step 4 comes round to the first again. The position counts from one, so step 3
// is position 4 and the only last one in these rows.
test.each([
  [0, 'a', 'bcd', 1, false],
  [3, 'd', 'abc', 4, true],
  [4, 'a', 'bcd', 1, false],
])('after %i steps %s leads', (steps, lead, others, position, isLast) => {
  const arranged = arrangeFocuses(some('abcd'), steps);
  expect(arranged).toMatchObject({ lead: { id: lead }, position, isLast, total: 4 });
  expect(idsOf(arranged.others)).toBe(others);
  expect(arrangeFocuses([], steps)).toMatchObject({ lead: undefined, total: 0, isLast: false });
});
