/*
 * Checks how counts of things held on a device become words, and which shelf is named when
 * clearing falls short. Counts pass through the shelf phrases and the locale's list, and come out
 * as one string, or null when nothing is held.
 */
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { textsIn } from '@/kernel/i18n/texts';
import { saidAfter, shelvesToldOnDelete, shelvesToldOnSignOut } from './shelf-words';
import { shelvesHeldOnDevice } from './shelves';

const NOTHING = { draft: 0, terms: 0, orders: 0, refs: 0, taps: 0, reads: 0 };
/**
 * Deliberately not in told order, so the expected strings show that the order comes from the list
 * in the code and not from the counts.
 */
const SOME = { ...NOTHING, orders: 2, draft: 1, terms: 5, reads: 3 };

test.each([
  ['en', SOME, '2 order numbers, 1 feedback draft, 5 recent searches, 3 read markers'],
  ['zh', SOME, ' 2 个订单号、未发送的反馈草稿、5 条最近搜索、3 条已读标记'],
  ['ko', { ...NOTHING, refs: 1, taps: 2 }, '의견 접수 번호 1개, 좋아요와 팔로우 2개'],
  ['en', NOTHING, null],
])('in %s a deletion removes %j', (locale, counts, words) => {
  const said = shelvesToldOnDelete(counts, textsIn(locale, PROFILE_EDIT_TEXTS), locale);
  // Null passes straight through the `&&`, which is what the row with empty counts expects.
  expect(said && saidAfter(said)).toBe(words);
});

test('a sign-out is silent about what was read, and one thing is told as one', () => {
  const texts = PROFILE_EDIT_TEXTS.english;
  expect(shelvesToldOnSignOut({ ...NOTHING, reads: 3 }, texts, 'en')).toBeNull();
  // Only orders remain to be told, but there are 2 of them, so one shelf is still not one thing.
  expect(shelvesToldOnSignOut({ ...SOME, terms: 0, draft: 0 }, texts, 'en')?.one).toBe(false);
  expect(shelvesToldOnSignOut({ ...NOTHING, refs: 1 }, texts, 'en')?.one).toBe(true);
});

test('the first shelf that the device holds on to is told, with the number of the others', () => {
  const gone = { cleared: 4, returning: 0 };
  const held = (returning: number) => ({ cleared: 0, returning });
  const report = {
    draft: gone,
    terms: gone,
    orders: gone,
    refs: held(2),
    taps: held(1),
    reads: gone,
  };
  expect(shelvesHeldOnDevice(report)).toEqual({ shelf: 'refs', count: 2, others: 1 });
  expect(shelvesHeldOnDevice({ ...report, refs: gone, taps: gone })).toBeNull();
});
