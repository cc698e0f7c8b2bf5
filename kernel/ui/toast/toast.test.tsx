/*
 * Checks the order and timing of toasts on queues made for one test, then what `showToast` and the
 * mounted hosts do with the app's shared `toastQueue`. The expected times follow from the queue's
 * own numbers: a turn of 5200 ms when a shorter toast waits, and a gap of 270 ms between two
 * toasts. The waits need fake timers that also move `Date.now`, and no test here turns them on.
 * Tests on the shared queue let their toasts run out, so that none reaches the next test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { TOAST_TEXTS } from '@/kernel/i18n/english/toast';
import { textsIn } from '@/kernel/i18n/texts';
import { clearSession } from '@/kernel/session/session-store';
import { signInAs } from '@/testing/sign-in-as';
import { showToast } from './show-toast';
import { ModalToastHost, ToastHost } from './toast-host';
import { createToastQueue, type ToastItem, toastQueue } from './toast-queue';

/**
 * The shared id 0 does no harm, as the queue tells toasts apart by object and message. At 1000 ms
 * it counts as short, so it can end the turn of a longer one.
 */
function toast(message: string, more: Partial<ToastItem> = {}): ToastItem {
  return { id: 0, message, type: 'info', icon: null, durationMs: 1000, ...more };
}

/** A queue with one host, and what it showed when. */
function watchedQueue() {
  const start = Date.now();
  const shown: [number, string | null][] = [];
  const queue = createToastQueue();
  // Subscribing before anything is added means that no toast is stashed, and the first one is
  // emitted within `add`, at 0 ms.
  queue.subscribe((item) => shown.push([Date.now() - start, item?.message ?? null]));
  return { queue, shown };
}

test('toasts follow one another after a gap, and only the three newest wait', () => {
  const { queue, shown } = watchedQueue();
  // "a" is shown at once and leaves the waiting list. The other four wait, and adding "e" cuts the
  // list to its last three, so "b" is lost.
  for (const message of ['a', 'b', 'c', 'd', 'e']) queue.add(toast(message));
  jest.advanceTimersByTime(10_000);
  expect(shown).toEqual([
    [0, 'a'],
    [1000, null],
    [1270, 'c'],
    [2270, null],
    [2540, 'd'],
    [3540, null],
    [3810, 'e'],
    [4810, null],
  ]);
});

test('one that stays for long gives way once it can have been read', () => {
  const { queue, shown } = watchedQueue();
  queue.add(toast('Tea is ready', { durationMs: 20_000 }));
  jest.advanceTimersByTime(3000);
  // Its arrival at 3000 ms changes nothing yet. When the turn ends at 5200 ms the queue finds a
  // short toast waiting and dismisses the long one, so "Saved" comes at 5200 + 270 = 5470.
  queue.add(toast('Saved'));
  jest.advanceTimersByTime(5000);
  expect(shown).toEqual([
    [0, 'Tea is ready'],
    [5200, null],
    [5470, 'Saved'],
    [6470, null],
  ]);
});

test('one that stays for long and is told again holds up nothing for longer than a turn', () => {
  const { queue, shown } = watchedQueue();
  queue.add(toast('Noted', { durationMs: 9000 }));
  queue.add(toast('Saved'));
  jest.advanceTimersByTime(3000);
  // As a repeat of the one on screen it starts the turn afresh and is not queued: 3000 + 5200 =
  // 8200, where 5200 would have been the end without it.
  queue.add(toast('Noted', { durationMs: 9000 }));
  jest.advanceTimersByTime(6000);
  expect(shown).toEqual([
    [0, 'Noted'],
    [8200, null],
    [8470, 'Saved'],
  ]);
});

test('of two reminders that are due together each has its time', () => {
  const { queue, shown } = watchedQueue();
  queue.add(toast('Tea is ready', { durationMs: 20_000 }));
  // It waits but is not short, so at 5200 ms the first toast lingers for the remaining 14,800 ms
  // and gets its full 20 seconds.
  queue.add(toast('Call mum', { durationMs: 20_000 }));
  jest.advanceTimersByTime(21_000);
  expect(shown).toEqual([
    [0, 'Tea is ready'],
    [20_000, null],
    [20_270, 'Call mum'],
  ]);
});

test('a repeat keeps the toast on screen for longer; with an action it is a toast of its own', () => {
  const { queue, shown } = watchedQueue();
  queue.add(toast('a'));
  jest.advanceTimersByTime(600);
  // The time starts again and is not added up: 600 + 1000 = 1600.
  queue.add(toast('a'));
  // An action skips the comparison of messages, since merging the two would lose the button. This
  // one waits its turn like any other.
  queue.add(toast('a', { action: { label: 'Undo', onPress: jest.fn() } }));
  jest.advanceTimersByTime(1900);
  expect(shown).toEqual([
    [0, 'a'],
    [1600, null],
    [1870, 'a'],
  ]);
});

test('what is not so any more when its turn comes is not told', () => {
  const { queue, shown } = watchedQueue();
  let isLive = true;
  queue.add(toast('a'));
  queue.add(toast('“Waves” is live', { isSo: () => isLive }));
  queue.add(toast('Taken down'));
  // Changed only after the last `add`, which would itself have thrown the toast out of the waiting
  // list. So it is the check at its turn that is tested here.
  isLive = false;
  jest.advanceTimersByTime(1900);
  expect(shown.map(([, message]) => message)).toEqual(['a', null, 'Taken down']);
});

test('the one on screen goes as soon as another tells the opposite', () => {
  const { queue, shown } = watchedQueue();
  let isLive = true;
  queue.add(toast('“Waves” is live', { durationMs: 5000, isSo: () => isLive }));
  jest.advanceTimersByTime(1000);
  isLive = false;
  // `add` first drops what is not so any more, which dismisses the current toast at 1000 ms. The
  // new one still has to sit out the gap.
  queue.add(toast('Taken down'));
  jest.advanceTimersByTime(300);
  expect(shown).toEqual([
    [0, '“Waves” is live'],
    [1000, null],
    [1270, 'Taken down'],
  ]);
});

test('what is told next of the same thing takes the place of what was told before', () => {
  const { queue, shown } = watchedQueue();
  queue.add(toast('Saved', { about: 'app 1' }));
  queue.add(toast('Copied'));
  queue.add(toast('Removed', { about: 'app 2' }));
  jest.advanceTimersByTime(500);
  // This removes the waiting "Removed" of app 2. It is not queued itself, because its words equal
  // those on screen.
  queue.add(toast('Saved', { about: 'app 2' }));
  // Now the toast on screen is outdated, so it goes at 500 ms, well before its time. The "Removed"
  // at 2040 is this one.
  queue.add(toast('Removed', { about: 'app 1' }));
  jest.advanceTimersByTime(3000);
  expect(shown).toEqual([
    [0, 'Saved'],
    [500, null],
    [770, 'Copied'],
    [1770, null],
    [2040, 'Removed'],
    [3040, null],
  ]);
});

test.each([
  ['Saved', false],
  ['Couldn’t save this on your device — the change may not last', true],
  ['没能保存到本机，这次更改可能不会保留', true],
])('whoever reads “%s” needs three seconds: %s', (message, isThere) => {
  // The listener does nothing, but without one the queue would hold the toast back and `current()`
  // would stay null.
  const leave = toastQueue.subscribe(() => undefined);
  showToast(message);
  jest.advanceTimersByTime(3000);
  expect(toastQueue.current() !== null).toBe(isThere);
  jest.advanceTimersByTime(3000);
  expect(toastQueue.current()).toBeNull();
  leave();
});

// Only the messages and their order are compared, not the times. "Shared" is still waiting when
// the user changes, so it shows whether waiting toasts outlive the change.
test.each([
  { before: 'ana', after: 'ben', shown: ['Saved', null, 'Signed in', null] },
  { before: 'ana', after: null, shown: ['Saved', null, 'Signed in', null] },
  // Whoever signs in reads what they were told as a guest.
  { before: null, after: 'ana', shown: ['Saved', null, 'Shared', null, 'Signed in', null] },
])('$after reads what they are told, and not what $before was', ({ before, after, shown }) => {
  const become = (userId: string | null) => (userId ? signInAs(userId) : clearSession());
  const seen: (string | null)[] = [];
  become(before);
  const leave = toastQueue.subscribe((item) => seen.push(item?.message ?? null));
  showToast('Saved');
  showToast('Shared');
  jest.advanceTimersByTime(100);
  become(after);
  showToast('Signed in');
  jest.advanceTimersByTime(10_000);
  leave();
  expect(seen).toEqual(shown);
});

test('a toast without a host waits four seconds for one', () => {
  const queue = createToastQueue();
  const listener = jest.fn();
  queue.add(toast('stale'));
  jest.advanceTimersByTime(2000);
  queue.add(toast('fresh'));
  // One millisecond past the limit: "stale" has now waited 4001 ms and "fresh" 2001 ms. At exactly
  // 4000 the older one would still be shown.
  jest.advanceTimersByTime(2001);
  // What waited is emitted during this call, so the listener can be checked without moving the
  // clock.
  queue.subscribe(listener);
  expect(listener.mock.calls).toEqual([[expect.objectContaining({ message: 'fresh' })]]);
});

test('a failure without a text of its own never reads as a success', () => {
  setActiveLocale('fr');
  const last: (string | undefined)[] = [];
  const leave = toastQueue.subscribe((item) => last.push(item?.message));
  for (const type of ['error', 'success'] as const) {
    showToast('DeepSeek-V3', { type });
    jest.advanceTimersByTime(3000);
  }
  showToast({ en: 'Saved', fr: 'Enregistré' });
  jest.advanceTimersByTime(3000);
  leave();
  // Set back before the check, so that a failing one does not leave French on for later tests.
  setActiveLocale('en');
  // The filter takes out the undefined entries that come from each dismissal.
  expect(last.filter(Boolean)).toEqual([
    textsIn('fr', TOAST_TEXTS).failed,
    'Terminé',
    'Enregistré',
  ]);
});

test('under an open window the toast stands in that window alone', async () => {
  // The window's host stands first, so its effect runs before that of the app's host. The latter
  // then puts itself at the start of the list, and the window's stays in front.
  const draw = (window: boolean) => (
    <>
      {window && <ModalToastHost />}
      <ToastHost />
    </>
  );
  const view = await render(draw(true));
  await act(() => showToast('Copied'));
  expect(screen.getAllByText('Copied')).toHaveLength(1);
  // The app's host has followed the queue all along, so it draws the same toast as soon as the
  // other leaves the list.
  await view.rerender(draw(false));
  expect(screen.getAllByText('Copied')).toHaveLength(1);
  await act(() => jest.advanceTimersByTime(3000));
});

test('the action takes its toast away and then runs', async () => {
  // The check sits inside the handler because only there can the order be seen: the toast must be
  // gone before the action runs.
  const onPress = jest.fn(() => expect(toastQueue.current()).toBeNull());
  await render(<ToastHost />);
  await act(() => showToast('Note deleted', { action: { label: 'Undo', onPress } }));
  await fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The host drops the item only when its fade of 180 ms has finished, so the text is still there
  // right after the press.
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Note deleted')).toBeNull();
});
