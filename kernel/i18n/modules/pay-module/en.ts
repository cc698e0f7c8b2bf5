/*
 * Defines the English wording for the payment screens and, through its type, the shape the
 * translations follow. The text runs from guest prompts through checkout states and restore
 * results to plan benefits. Restore phrases come in two layers: small fragments for a membership,
 * packs or other purchases, and sentences that take a count or a string of names. Joining the
 * fragments is left to the caller.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The ZELK figures in the free access lines follow 100 per dollar: $2.00 is 200 and $50.00 is
 * 5,000. They are plain text, so price and figure must be edited together. The free tier has a
 * name and no badge; the paid tiers have a badge and no name.
 */
export const PAY_MODULE_TEXTS = defineTexts('payModule', {
  guest: {
    guestTitle: 'Sign in to see your compute',
    guestBody:
      'Compute balance and membership follow your account. Prices are open to everyone — sign in and this figure becomes your own ledger.',
    guestAction: 'Sign in',
    elsewhereTitle: 'Complete this one in the store build',
    elsewhereBody:
      'Complete checkout in the App Store or Google Play version — entitlements land on this same account, and your tier and compute follow you.',
  },
  hold: {
    current: 'Current plan',
    holding: 'Already on this plan',
    signIn: 'Sign in to continue',
    webPayPrefix: 'Open secure checkout',
    webOpening: 'Preparing secure checkout…',
    webOpened: 'Checkout opened — come back here to verify once paid',
    webVerify: 'I’ve paid · Verify',
    webVerifying: 'Verifying…',
    webPending: 'Not landed yet — finish paying, then verify again',
    storePending:
      'The store took it and is still confirming — you’ll get a receipt as soon as it lands',
    webOpenFailed: 'The checkout page didn’t open — press again to retry',
    // Parameters are annotated here because the translations take their parameter types from this
    // table.
    paidVia: (channel: string) => `Completed through ${channel}`,
    close: 'Close',
    closeSettling: 'Close this panel, checkout continues',
    settlingOnClose: 'Checkout is still running — you’ll get a receipt when it lands',
    settlingHold: 'Checkout is running — available again once it lands',
  },
  restore: {
    // A count of 0 uses the plural branch and reads 'Restored 0 purchases'.
    done: (count: number) => (count === 1 ? 'Restored 1 purchase' : `Restored ${count} purchases`),
    // Expects names already joined into one string; 'Pro membership' gives 'Restored Pro
    // membership'.
    doneNamed: (names: string) => `Restored ${names}`,
    // Same plural rule as done, with the earlier account named.
    doneNotYours: (count: number) =>
      count === 1
        ? 'Restored 1 purchase to the account you were signed in to before'
        : `Restored ${count} purchases to the account you were signed in to before`,
    doneNamedNotYours: (names: string) =>
      `Restored ${names} to the account you were signed in to before`,
    membership: (tier: string) => `${tier} membership`,
    // Returns a fragment that fits inside doneNamed: 2 gives '2 credit packs'.
    packs: (count: number) => (count === 1 ? '1 credit pack' : `${count} credit packs`),
    // 'More' makes sense after other items, so this fragment belongs at the end of a list.
    others: (count: number) => (count === 1 ? '1 more purchase' : `${count} more purchases`),
    and: '{first} and {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru AI Deep Reasoning & Instant Image Gen',
    'Multi-Modal Agent Collaboration & Automated Workflows',
    'Support 4K/8K Asset Export & Ultra-Long Context',
    'Credits Never Expire, Instant Activation',
  ],
  tiers: {
    free: {
      name: 'FREE',
      features: [
        'Basic Zodoru Diduru Access',
        'Instant AI Smart Notes',
        'Standard Cloud Real-time Sync',
      ],
    },
    plus: {
      badge: 'Starter',
      features: [
        'Free Access to MicroApps ≤ $2.00 (200 ZELK)',
        'Yearly 2x bonus +4,800 ZELK credits',
        'Universal Native Zodoru Diduru Access',
        'Standard Cloud Real-time Sync',
      ],
    },
    pro: {
      badge: '🔥 Popular',
      features: [
        'Free Access to MicroApps ≤ $5.00 (500 ZELK)',
        'Yearly 2x bonus +14,400 ZELK credits',
        'Unlimited Zodoru Diduru Exports',
        'Priority Queue & 1,200+ Scenario Matrix',
      ],
    },
    max: {
      badge: '👑 Flagship',
      features: [
        'Free Access to MicroApps ≤ $50.00 (5,000 ZELK)',
        'Mega yearly 2x bonus +48,000 ZELK credits',
        'Unlock Team Collaboration Board & AI IM',
        'Dedicated High-Priority Compute Node',
      ],
    },
    ultra: {
      badge: '⚡ Supreme',
      features: [
        'Free Access to MicroApps ≤ $100.00 (10,000 ZELK)',
        '⚡ Ultra yearly 2x bonus +96,000 ZELK credits',
        'Custom Private Node Deployment Support',
        'Dedicated 1-on-1 Customer Success Lead',
      ],
    },
  },
});
