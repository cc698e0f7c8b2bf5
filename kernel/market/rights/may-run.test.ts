/*
 * Checks `appRight` with a table: each row gives the end of the test's name, the fields laid over
 * a bare `app_a`, the user, and the right expected.
 */
import type { MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import { type AppUser, appRight, boughtApps } from './may-run';

/**
 * Everything about ben is known, so "unknown" can only come from a row that sets a field to null.
 */
const ben: AppUser = { userId: 'ben', tier: 'free', boughtApps: [], ownedApps: ['app_old'] };
/**
 * Keeps ben's `ownedApps`, to show that the device's list counts for nothing without an account.
 */
const guest: AppUser = { ...ben, userId: null };
/**
 * Goes through the real `boughtApps`, so its filter is tested too. The defaults make a running
 * licence for `app_a`, although `expiresAt` is 0, because only `status` decides.
 */
const held = (fields: Partial<MicroAppSubscription>): AppUser => ({
  ...ben,
  boughtApps: boughtApps([
    {
      ...{ id: 's1', userId: 'ben', appId: 'app_a', subscriptionType: 'annual', creditsPaid: 300 },
      ...{ startsAt: 0, expiresAt: 0, status: 'active', note: '', remainingDays: 9, ...fields },
    },
  ]),
});

// The prices of 200 and 201 credits sit on both sides of what the plus tier covers. A `priceUsd`
// of 0 replaces the converted credits, so 300 credits are covered even for ben's free tier. With
// the tier null, 300 credits stay "unknown" because some tier would pay for them, while 20,000 are
// "priced" because none would.
test.each([
  ['has no price', {}, ben, 'free'],
  ['costs nothing but dollars', { priceUsd: 4 }, ben, 'free'],
  ['has a price', { priceCredits: 300 }, ben, 'priced'],
  ['was bought', { priceCredits: 300 }, held({}), 'bought'],
  [
    'was bought, though this clock is ahead',
    { priceCredits: 300 },
    held({ expiresAt: 5 }),
    'bought',
  ],
  ['was bought and is over', { priceCredits: 300 }, held({ status: 'expired' }), 'priced'],
  ['has only a service', { priceCredits: 300 }, held({ subscriptionType: 'annual_cdn' }), 'priced'],
  ['was bought by its neighbour', { priceCredits: 300 }, held({ appId: 'app_b' }), 'priced'],
  ['is their own', { priceCredits: 300, creatorUserId: 'ben' }, ben, 'bought'],
  ['is known as theirs here', { priceCredits: 300, appId: 'app_old' }, ben, 'bought'],
  [
    'is another’s, whatever is known here',
    { priceCredits: 300, appId: 'app_old', creatorUserId: 'ana' },
    ben,
    'priced',
  ],
  ['is nobody’s for a guest', { priceCredits: 300, appId: 'app_old' }, guest, 'priced'],
  ['is within the membership', { priceCredits: 200 }, { ...ben, tier: 'plus' }, 'covered'],
  ['is just above it', { priceCredits: 201 }, { ...ben, tier: 'plus' }, 'priced'],
  ['costs no dollars', { priceCredits: 300, priceUsd: 0 }, ben, 'covered'],
  ['a membership may pay for', { priceCredits: 300 }, { ...ben, tier: null }, 'unknown'],
  ['no membership pays for', { priceCredits: 20_000 }, { ...ben, tier: null }, 'priced'],
] as const)('an app that %s', (_, app, user, right) => {
  expect(appRight({ appId: 'app_a', ...app }, user)).toBe(right);
});
