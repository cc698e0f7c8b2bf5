/*
 * Checks that a line's time is put into words relative to a fixed noon, and that its own stamp is
 * used when the time is unusable.
 */
import { renderHookInApp } from '@/testing/render-in-app';
import { useLineStamps } from './use-line-stamps';

/**
 * Built in local time, because the expected hours are local too. The 1e20 below is past what a
 * Date can hold.
 */
const NOON = new Date(2026, 4, 20, 12).getTime();
const HOUR = 3_600_000;

test.each([
  ['a moment ago', NOON - 5000, /^Now$/],
  ['this morning', NOON - 2 * HOUR, /^Today 10:00/],
  ['the day before', NOON - 24 * HOUR, /^Yesterday 12:00/],
  ['at a time that is none', 1e20, /^Then$/],
  ['at a time that nobody noted', undefined, /^Then$/],
])('a line written %s says so', async (_, at, words) => {
  jest.setSystemTime(NOON);
  const { result } = await renderHookInApp(useLineStamps);
  expect(result.current({ at, stamp: 'Then' })).toMatch(words);
});
