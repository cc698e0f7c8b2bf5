/*
 * Checks the parts of the day's screen one by one: the leading words of the brief, the greeting
 * message, the fallback room, the pull to refresh and the check-in button. The first three are
 * plain functions called with small tables of input. The last two run inside the app wrapper, as a
 * named user or as a guest, and are judged by the toast or the sheet that comes up.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DAYFLOW_BRIEF_PATH } from '@/kernel/bff/dayflow/brief';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { currentChromeSheet } from '@/kernel/surfaces/chrome/chrome-trail';
import { useDayBrief } from '@/kernel/today/brief/use-day-brief';
import { featuredMessage } from '@/kernel/today/companion/featured-message';
import { pickTodayRoom } from '@/kernel/today/rooms/visible-rooms';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp, renderInApp } from '@/testing/render-in-app';
import { lastToast } from '@/testing/toasts';
import { briefHead } from './brief-head';
import { TodayHero } from './today-hero';
import { useTodayRefresh } from './use-today-refresh';

/**
 * Most expected words come from the same table as the screen's; the check-in labels below are
 * written out.
 */
const { today } = textsNow(TODAY_TEXTS);

// In the first case the blank title is passed over, " Rain " is trimmed, and its blank body gives
// way to the title: "Rain: Rain".
test.each([
  [
    [
      { title: ' ', body: 'x' },
      { title: ' Rain ', body: ' ' },
    ],
    true,
    'Rain: Rain',
  ],
  [[], true, `${today.briefEmptyTitle}: ${today.briefEmptyBody}`],
  [[], false, `${today.briefTitle}: ${today.briefBody}`],
])('the brief over %j leads with what there is to tell', (rows, signedIn, expected) => {
  const { title, body } = briefHead(rows, { signedIn, today });
  expect(`${title}: ${body}`).toBe(expected);
});

// Each word is one message: its category, then ":read" if it was read. An unread agent message
// goes before an unread interaction. With all four read, the first is featured, the next two
// follow and the last is left out.
test.each([
  ['system:read interaction agent', 2, [0, 1]],
  ['system:read interaction', 1, [0]],
  ['system:read interaction:read system:read system:read', 0, [1, 2]],
])('of the messages %s the user is greeted by number %i', (words, featured, others) => {
  const items = words.split(' ').map((word, at): InboxItem => {
    const [category, read] = word.split(':') as [InboxItem['category'], string?];
    return { id: `m${at}`, category, title: word, body: '', createdAt: '', read: read === 'read' };
  });
  const found = featuredMessage(items, new Set());
  expect(found).toEqual({ featured: items[featured], others: others.map((at) => items[at]) });
});

test('a room that is not offered gives way to the first', () => {
  const offered = [{ id: 'tasks' }, { id: 'notes' }] as const;
  expect(pickTodayRoom(offered, 'notes')).toBe('notes');
  expect(pickTodayRoom(offered, 'creations')).toBe('tasks');
});

// The warning needs a signed-in user and no read that got through; a guest is told of success even
// after a 503.
test.each([
  ['ana', 200, today.refreshed],
  ['ana', 503, today.unreachedTitle],
  [undefined, 503, today.refreshed],
])('a pull of %s with the answer %i ends with %j', async (userId, status, words) => {
  server.responders.set(DAYFLOW_BRIEF_PATH, () => ({
    status,
    body: { items: [{ id: 'd1', title: 'Rain' }] },
  }));
  const { result } = await renderHookInApp(() => useTodayRefresh(useDayBrief().reread), { userId });
  await act(async () => result.current.refresh());
  await pass(60_000);
  expect(lastToast()?.message).toBe(words);
  // The key grows by one after a failure too, as it is raised before the reads begin.
  expect(result.current).toMatchObject({ refreshing: false, reloadKey: 1 });
});

test.each([
  ['ana', false, '+10 credits', 'checkin'],
  ['ana', true, '+10 credits, Checked in today', 'checkin'],
  [undefined, false, '+10 credits, Sign in to check in', 'auth'],
])('the check-in of %s, done: %s, reads %j', async (userId, checkedToday, label, sheet) => {
  // A finished check-in still opens its sheet; a guest gets the sign-in sheet instead.
  await renderInApp(<TodayHero checkedToday={checkedToday} onBrief={() => {}} />, { userId });
  await fireEvent.press(screen.getByRole('button', { name: `Daily check-in: ${label}` }));
  expect(currentChromeSheet()).toBe(sheet);
});
