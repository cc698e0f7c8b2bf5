/*
 * Checks the wording functions behind the history sheet on fixed values, then the mounted sheet
 * itself. For that last test two uses are written to the ledger of a signed-in account, and the
 * amounts on the screen are read again after the presses on filter and Clear.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { recordComputeUsage } from '@/kernel/wallet/usage-ledger';
import { pass, renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { ComputeHistorySheet } from './compute-history-sheet';
import { usageAge } from './usage-age';
import { appsOfUsage } from './usage-app-filter';
import { usageExpiry, usageMode } from './usage-card';

const texts = CREDITS_TEXTS.english;
const MINUTE = 60_000;
const record = { id: 'r', timestamp: 0, type: 'chat', amount: -1, status: 'settled' };

test('a use tells its age, and after a day its date', () => {
  // Built from local parts, since an age past a day is told in local time: 03-07 09:05 is expected
  // whatever the time zone.
  const time = new Date(2026, 2, 7, 9, 5).getTime();
  // The -5 is a record that lies ahead of the clock, and 59 / 60 is 59 seconds.
  const ages = [-5, 59 / 60, 1, 59, 61, 25 * 60].map((minutes) =>
    usageAge(time, time + minutes * MINUTE, texts),
  );
  expect(ages).toEqual([
    'Just now',
    'Just now',
    '1 min ago',
    '59 min ago',
    '1 h ago',
    '03-07 09:05',
  ]);
});

test('how it was charged, and how long credits are good for', () => {
  const modes = [{ tokens: 1234 }, {}, { type: 'app_refine', tokens: 5 }];
  expect(modes.map((mode) => usageMode({ ...record, ...mode }, texts))).toEqual([
    '1234 Tokens',
    'Pay per use',
    'App edit',
  ]);
  // At 23:00 UTC it is already February an hour further east, so a date taken in local time would
  // differ there.
  const ends = { ...record, expiresAt: Date.UTC(2025, 0, 31, 23) / 1000 };
  expect(usageExpiry(ends, texts)).toBe('Until 2025-01-31 (180 days)');
  expect(usageExpiry({ ...ends, isExpired: true }, texts)).toBe('Expired');
});

test('an app is called what it was called last', () => {
  const records = [
    { ...record, appId: 'a', appTitle: 'New' },
    { ...record, appId: 'a', appTitle: 'Old' },
    { ...record, appId: 'b' },
    record,
  ];
  // The opened app leads though it has no record, `a` keeps the first title met, and the record
  // without an app adds nothing.
  expect(appsOfUsage(records, { id: 'c', title: 'Opened' }, 'App')).toEqual([
    { id: 'c', title: 'Opened' },
    { id: 'a', title: 'New' },
    { id: 'b', title: 'App' },
  ]);
});

test('the list is filtered by app and back, and clears what it shows', async () => {
  signInAs('ana');
  await recordComputeUsage({ type: 'chat', amount: -1, appId: 'a', appTitle: 'Tips' });
  await recordComputeUsage({ type: 'app_refine', amount: -10, appId: 'b', appTitle: 'Notes' });
  await renderInApp(<ComputeHistorySheet visible onClose={() => {}} />);
  const amounts = () => screen.queryAllByText(/^-\d+ credits?$/).map(({ props }) => props.children);
  const press = async (label: string) => {
    // A label may match more than once, as Clear can while the question is open; the last match is
    // pressed.
    await fireEvent.press(screen.getAllByLabelText(label).at(-1) as never);
    await pass(500);
  };
  expect(amounts()).toEqual(['-10 credits', '-1 credit']);
  await press('Tips');
  expect(amounts()).toEqual(['-1 credit']);
  await press('Tips');
  expect(amounts()).toHaveLength(2);

  await press('Tips');
  await press('Clear');
  expect(screen.getByText('Clear the list for Tips?')).toBeTruthy();
  await press('Clear');
  expect(amounts()).toEqual(['-10 credits']);
});
