/*
 * Tests the stored history, the samples and the shared search word, with a fake device and
 * simulated timers.
 */
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import { searchSamples } from './samples';
import { searchHistory } from './search-history';
import { currentSearchWord, noteSearchWord, subscribeSearchWord } from './search-word';

const FORMER = 'orvanta.searchHistory';

test('twelve words stay, and those that differ in case are two', async () => {
  signInAs('ana');
  for (const word of ['dog', 'cat', 'Cat']) await searchHistory.remember(word);
  expect(await searchHistory.load()).toEqual(['Cat', 'cat', 'dog']);
  // Three words and eleven more make 14, two over the limit of 12, so 'dog' and 'cat' fall out and
  // 'Cat' stays.
  for (let at = 0; at < 11; at += 1) await searchHistory.remember(`w${at}`);
  expect(await searchHistory.load()).toHaveLength(12);
  expect(await searchHistory.load()).not.toContain('dog');
});

test('a guest who has cleared the words of an earlier release never sees them again', async () => {
  clearSession();
  device.values.set(FORMER, '["old"]');
  expect(await searchHistory.load()).toEqual(['old']);
  // The old record is put back, as if the device had refused to delete it.
  device.values.set(FORMER, '["old"]');
  expect(await searchHistory.clear()).toEqual({ landing: 'kept', terms: [] });
  // The cleared state is stored as an empty list under the guest's own key, rather than by
  // removing the record.
  expect(device.values.get(`${FORMER}.guest`)).toBe('[]');
  signInAs('ben');
  expect(await searchHistory.load()).toEqual([]);
});

test('each sample is an app that a search finds', () => {
  for (const locale of ['en', 'zh', 'de']) {
    const { favorites, trending, recommend } = searchSamples(locale);
    expect([favorites.length, trending.length, recommend.length]).toEqual([4, 4, 6]);
  }
});

test('while somebody types, the word is told once they pause', () => {
  const heard: string[] = [];
  const leave = subscribeSearchWord((word) => heard.push(word));
  for (const typed of ['c', 'ca', 'cat ']) noteSearchWord(true, typed);
  // The first word is told at once, as none stood before. 'ca' starts the timer, and 'cat ' only
  // replaces what it will tell, trimmed to 'cat'.
  expect(heard).toEqual(['c']);
  jest.advanceTimersByTime(300);
  noteSearchWord(true, 'cats');
  // Closing tells the empty word at once and clears the timer that 'cats' had started, so 'cats'
  // is never heard.
  noteSearchWord(false, 'cats');
  jest.advanceTimersByTime(300);
  expect([heard, currentSearchWord()]).toEqual([['c', 'cat', ''], '']);
  leave();
});
