/*
 * Runs one mixed ledger answer through `askComputeLedger` and checks the rows that come out, in
 * English and in Chinese.
 */
import { valueOr } from '@/kernel/net/result';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { askComputeLedger, type ComputeLedgerEntry } from './compute-ledger';
import { CREDITS_PATH } from './credits-path';

test('each movement has a title and a signed amount in the language that was asked for', async () => {
  signInAs('ana');
  // The start of 2026 in UTC, in seconds. The rows below also give it in milliseconds and as a
  // plain date, which is passed on unchanged.
  const created_at = 1_767_225_600;
  server.answer(`${CREDITS_PATH}/ledger?limit=6`, {
    items: [
      { id: 'l1', scene: 'chat', kind: 'debit', amount: 3, created_at },
      null,
      { title: 'Refund', amount: '+5 credits', type: 'credit', created_at: '2026-01-01' },
      { scene: 'new', kind: 'credit', amount: 2.5, created_at: created_at * 1000 },
      { amount: -4, created_at },
    ],
  });
  const read = async (locale: string) =>
    valueOr<ComputeLedgerEntry[]>([])(await askComputeLedger(6, locale));
  const rows = await read('en-GB');
  // Made-up ids use the position in the answer: the null at 1 is left out, yet the next row still
  // ends in `_2`. A row with neither kind nor type becomes `recharge`.
  expect(rows.map(({ id, title, amount, type }) => [id, title, amount, type])).toEqual([
    ['l1', 'Assistant chat', '-3 credits', 'debit'],
    ['ledger_2026-01-01_2', 'Refund', '+5 credits', 'credit'],
    ['ledger_1767225600000_3', 'Credits added', '+2.5 credits', 'credit'],
    ['ledger_1767225600_4', 'Credit activity', '-4 credits', 'recharge'],
  ]);
  const day = '2026-01-01T00:00:00.000Z';
  expect(rows.map((row) => row.created_at)).toEqual([day, '2026-01-01', day, day]);
  expect((await read('zh'))[0]).toMatchObject({ amount: '-3 算力' });
});
