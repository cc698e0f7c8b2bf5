/*
 * Drives the daily check-in through a fake server and a fake device, then checks the date and
 * calendar rules on their own. Before each test ana is signed in and the store is filled with
 * BEFORE, so a check-in starts from a known record. The tests then steer it by path: answering the
 * status path decides what a later read finds, and removing a responder stands for an answer that
 * never came. Several tests change the account halfway, because nothing of one account may reach
 * the next.
 */
import { CHECKIN_PATH, CHECKIN_STATUS_PATH } from '@/kernel/bff/checkin/daily-checkin';
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { buildMonthMatrix } from './calendar/month-matrix';
import { checkinStateOf, parseKeptCheckins } from './checkin-record';
import { checkinStore, hydrateCheckinRecord } from './checkin-store';
import { getTodayDateString, getYesterdayDateString } from './date-keys';
import { checkinRuns, performDailyCheckin } from './perform-checkin';

/**
 * Taken from the real clock when the module loads, so that the fixtures name the same day as
 * performDailyCheckin works out for itself.
 */
const TODAY = getTodayDateString();
const YESTERDAY = getYesterdayDateString();
/**
 * BEFORE and AFTER are one check-in apart. Their totals differ by 25 - 10 = 15, which is the
 * reward expected wherever it has to be worked out from the two records.
 */
const BEFORE = {
  checked_dates: [YESTERDAY],
  last_checkin_date: YESTERDAY,
  streak: 1,
  total_rewards: 10,
};
const AFTER = {
  checked_dates: [YESTERDAY, TODAY],
  last_checkin_date: TODAY,
  streak: 2,
  total_rewards: 25,
};

const found = (data: object) => ({ ok: true, data });
const loseAnswer = () => server.responders.delete(CHECKIN_PATH);

beforeEach(async () => {
  clearSession();
  signInAs('ana');
  server.answer(CHECKIN_STATUS_PATH, found(BEFORE));
  // The status answer must be set before this read. The store then holds BEFORE, the record that a
  // check-in compares with.
  await hydrateCheckinRecord();
});

test.each([
  ['with a bonus', { reward_amount: 10, bonus_amount: 5 }, 15],
  ['without one', { reward_amount: 10 }, 10],
])('a check-in earns what the server says, %s', async (_, rewards, rewardAmount) => {
  // The reply goes out without its dates, so the list expected below can only come from adding
  // today to the known record.
  const { checked_dates, ...reply } = AFTER;
  server.answer(CHECKIN_PATH, found({ already_checked: false, ...reply, ...rewards }));
  const outcome = await performDailyCheckin();
  expect(outcome).toMatchObject({ success: true, rewardAmount, streak: 2 });
  expect(checkinStore.get().value?.checkedDates).toEqual([YESTERDAY, TODAY]);
  expect(JSON.parse(device.values.get('checkin:record:ana') ?? '')).toMatchObject({ streak: 2 });
});

test('a check-in whose answer got lost is found out at once', async () => {
  loseAnswer();
  // The check-in itself gets no answer, but the read that follows it finds today's entry and 15
  // more in total.
  server.answer(CHECKIN_STATUS_PATH, found(AFTER));
  expect(await performDailyCheckin()).toMatchObject({ success: true, rewardAmount: 15 });
});

test('… by the next press, or by the next read, and its reward is told once', async () => {
  // Both ways run in one test because the toasts are counted over both: a press tells the reward
  // in its outcome, a read tells it by a toast.
  for (const next of ['press', 'read']) {
    // The round before ended with AFTER in the store, so each round has to go back to BEFORE.
    server.answer(CHECKIN_STATUS_PATH, found(BEFORE));
    await hydrateCheckinRecord();
    loseAnswer();
    // With the status silent as well, the check-in can be neither confirmed nor ruled out. It is
    // noted as lost, and the outcome is a failure for now.
    server.responders.delete(CHECKIN_STATUS_PATH);
    expect(await performDailyCheckin()).toMatchObject({ success: false, rewardAmount: 0 });

    server.answer(CHECKIN_STATUS_PATH, found(AFTER));
    server.answer(CHECKIN_PATH, found({ already_checked: true, streak: 2 }));
    if (next === 'press') {
      expect(await performDailyCheckin()).toMatchObject({ success: true, rewardAmount: 15 });
      expect(toasts()).toEqual([]);
    } else {
      await hydrateCheckinRecord();
    }
    // The note was used up by the step before, so the same reward is not told again.
    expect(await performDailyCheckin()).toMatchObject({ alreadyChecked: true, rewardAmount: 0 });
  }
  expect(toasts()).toEqual([expect.stringContaining('15')]);
});

test('… and never to the next account', async () => {
  loseAnswer();
  server.responders.delete(CHECKIN_STATUS_PATH);
  await performDailyCheckin();
  signInAs('ben');
  server.answer(CHECKIN_STATUS_PATH, found(AFTER));
  const before = toasts().length;
  await hydrateCheckinRecord();
  expect(toasts().slice(before)).toEqual([]);
});

test('the next account checks in while that of the last one is on its way', async () => {
  const { checked_dates, ...reply } = AFTER;
  let answerAna = () => {};
  // Holds ana's answer back until the test lets it go, which is after ben's check-in has ended.
  const waits = new Promise<void>((resolve) => {
    answerAna = resolve;
  });
  const yes = { body: found({ already_checked: false, ...reply, reward_amount: 10 }) };
  server.responders.set(CHECKIN_PATH, () => waits.then(() => yes));
  const ofAna = performDailyCheckin();
  // Ana's check-in has to be waiting for its answer before the account changes.
  await settle();
  signInAs('ben');
  // Ana's run has not ended here. The change of account alone has lowered the flag.
  expect(checkinRuns.get()).toBe(false);
  server.responders.set(CHECKIN_PATH, () => yes);
  expect(await performDailyCheckin()).toMatchObject({ success: true, rewardAmount: 10 });
  answerAna();
  // The server did accept it, but ben is signed in when the answer arrives, so the outcome carries
  // no success.
  expect(await ofAna).toMatchObject({ success: false });
});

test('a check-in made elsewhere earns nothing here, and shows', async () => {
  server.answer(CHECKIN_STATUS_PATH, found(AFTER));
  server.answer(CHECKIN_PATH, found({ already_checked: true, streak: 2 }));
  expect(await performDailyCheckin()).toMatchObject({ alreadyChecked: true, rewardAmount: 0 });
  expect(checkinStore.get().value?.lastCheckinDate).toBe(TODAY);
});

// A sentence from the server is shown as it is, while a bare code or an empty body gives way to
// the app's own text about the connection.
test.each([
  ["the server's words", 422, { error: 'Not from this country' }, /^Not from this country$/],
  ['a code for programs', 429, { error: 'rate_limited' }, /connection/],
  ['nothing', 400, {}, /connection/],
])('a refusal is explained by %s', async (_, status, body, message) => {
  server.answer(CHECKIN_PATH, body, status);
  const outcome = await performDailyCheckin();
  expect(outcome).toMatchObject({ success: false, message: expect.stringMatching(message) });
});

test('an answer for who has left is nothing to who came', async () => {
  server.responders.set(CHECKIN_PATH, async () => {
    signInAs('ben');
    return { body: found({ ...AFTER, reward_amount: 10 }) };
  });
  // The exact comparison also proves that there is no message to show.
  expect(await performDailyCheckin()).toEqual({ success: false, rewardAmount: 0, streak: 0 });
  await settle();
  expect(checkinStore.get().value?.lastCheckinDate).not.toBe(TODAY);
});

test('without the server the copy of the device stands in', async () => {
  server.reset();
  signInAs('ben');
  // The kept copy is damaged on purpose: a number among the dates is dropped and a streak of -3 is
  // read as 0, while the valid date survives.
  device.values.set(
    'checkin:record:ben',
    JSON.stringify({ checkedDates: [3, TODAY], lastCheckinDate: TODAY, streak: -3 }),
  );
  const { record, checkedToday, streak } = await hydrateCheckinRecord();
  expect([record.checkedDates, checkedToday, streak]).toEqual([[TODAY], true, 0]);
});

// A streak counts if its last day is yesterday, today or tomorrow, and tomorrow also passes for
// checked today. On 2026-01-02 a streak until 2025-12-31 is two days old and gives 0, yet the
// record itself keeps its 6.
test.each([
  ['2026-03-01', '2026-02-28', false, 6],
  ['2026-01-01', '2025-12-31', false, 6],
  ['2026-01-02', '2025-12-31', false, 0],
  ['2025-12-31', '2026-01-01', true, 6],
  ['2025-12-31', '2026-01-02', false, 0],
])('on %s a streak until %s counts', (today, lastCheckinDate, checkedToday, streak) => {
  const record = parseKeptCheckins({ lastCheckinDate, streak: 6 });
  // A date and time without a zone is read as local time, which is what the day keys are made
  // from.
  const state = checkinStateOf(record, true, new Date(`${today}T08:00:00`));
  expect(state).toMatchObject({ checkedToday, streak, record: { streak: 6 } });
});

// Weeks begin on Sunday. May 2026 starts on a Friday, so 5 days before it and its own 31 make 36,
// filled up to 42. February 2026 fits 28 exactly and still gets 35.
test.each([
  [2026, 5, 42, '2026-04-26', '2026-06-06'],
  [2026, 2, 35, '2026-02-01', '2026-03-07'],
  [2027, 1, 42, '2026-12-27', '2027-02-06'],
])('the month %i-%i fills %i cells', (year, month, size, first, last) => {
  const cells = buildMonthMatrix(year, month, new Set([first]), last);
  expect(cells).toHaveLength(size);
  expect(cells[0]).toMatchObject({ dateStr: first, isChecked: true, isToday: false });
  expect(cells.at(-1)).toMatchObject({ dateStr: last, isChecked: false, isToday: true });
});
