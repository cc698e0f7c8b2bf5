/*
 * Checks the price of a turn in each billing mode, the check before a turn is sent, and the
 * settlement with its event and ledger record. Of the wallet store only `get` is replaced, through
 * `hold`; the deduction is the real one.
 */
import { clearSession } from '@/kernel/session/session-store';
import { getComputeLedgerRecords } from '@/kernel/wallet/usage-ledger';
import { type WalletState, walletStore } from '@/kernel/wallet/wallet-store';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { billingEvents, precheckTurnCompute, settleTurnCompute } from './turn-billing';
import { type BillingConfig, DEFAULT_BILLING, type TurnCostInput, turnPrice } from './turn-price';

const hold = (computeBalance: number | null, computeSource: WalletState['computeSource']) =>
  jest
    .spyOn(walletStore, 'get')
    .mockReturnValue({ computeBalance, computeSource } as Partial<WalletState> as WalletState);

// The metered rows: 1200 × 1 + 800 × 1.5 = 2400 weighted tokens, 2.4 credits, rounded up to 3; 100
// + 150 = 250 gives 0.25, raised to 1. "improve" costs 10 even with deep thinking, since the
// refine price is looked at first.
test.each<[BillingConfig['mode'] | 'other', TurnCostInput, number]>([
  ['fixed_per_turn', { taskKind: 'improve', isDeepThinking: true }, 1],
  ['tiered_scenario', { taskKind: 'improve', isDeepThinking: true }, 10],
  ['tiered_scenario', { taskKind: 'chat', isDeepThinking: true }, 2],
  ['tiered_scenario', { taskKind: 'code' }, 3],
  ['tiered_scenario', { taskKind: 'notifs' }, 1],
  ['token_metered', {}, 1],
  ['token_metered', { tokenUsage: { promptTokens: 1200, completionTokens: 800 } }, 3],
  ['token_metered', { tokenUsage: { promptTokens: 100, completionTokens: 100 } }, 1],
  ['other', { isDeepThinking: true }, 2],
])('by "%s", %j costs %i', (mode, input, price) => {
  expect(turnPrice({ ...DEFAULT_BILLING, mode: mode as BillingConfig['mode'] }, input)).toBe(price);
});

// A balance equal to the cost is enough. The guest passes with 0 only because the source is
// "showcase".
test.each<[string, boolean, number | null, WalletState['computeSource'], string | undefined]>([
  ['an account that can just pay', true, 1, 'live', undefined],
  [
    'an account without credits',
    true,
    0,
    'live',
    'Not enough credits: a reply costs 1, you have 0',
  ],
  ['an account whose balance is not known', true, null, 'ready', undefined],
  ['a guest', false, 0, 'showcase', undefined],
])('%s may send, or hears why not', (_, isAccount, balance, source, message) => {
  if (isAccount) signInAs('ana');
  hold(balance, source);
  expect(precheckTurnCompute({})).toMatchObject({ ok: !message, ...(message && { message }) });
});

test('a turn that nobody can pay any more is on record as that', async () => {
  signInAs('ana');
  hold(0, 'live');
  const heard: [boolean, number][] = [];
  const leave = billingEvents.subscribe(({ settled, paid }) => heard.push([settled, paid]));
  await settleTurnCompute({ prompt: 'x'.repeat(200), isDeepThinking: true });
  // With an unknown balance a signed-in user's turn counts as settled and paid in full, hence
  // `[true, 1]`.
  hold(null, 'ready');
  await settleTurnCompute({ prompt: 'Hi', taskKind: 'improve' });
  // The settlement does not wait for the ledger, so pending work must finish before the records
  // are read.
  await settle();
  expect(heard).toEqual([
    [false, 0],
    [true, 1],
  ]);
  // The later turn comes first. The prompt of 200 characters is cut to 100, and the unpaid turn is
  // kept with the amount 0.
  expect(await getComputeLedgerRecords()).toMatchObject([
    { type: 'app_refine', status: 'settled', amount: -1, appTitle: 'AI Assistant' },
    { status: 'failed', amount: 0, prompt: 'x'.repeat(100), note: 'Deep thinking · ⚡0' },
  ]);
  // Without a session a turn counts as settled even if nothing could be deducted.
  clearSession();
  hold(0, 'showcase');
  await settleTurnCompute({ prompt: 'Hi' });
  leave();
  expect(heard.at(-1)).toEqual([true, 0]);
});
