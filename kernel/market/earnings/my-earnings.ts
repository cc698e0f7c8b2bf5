import { askCreatorEarnings, type CreatorEarnings } from '@/kernel/bff/credits/creator-earnings';
import { createAccountValue } from '@/kernel/session/account-value';

const NONE: CreatorEarnings = {
  totalEarnedCredits: 0,
  annualFeeEarnings: 0,
  aiCallEarnings: 0,
  availableBalance: 0,
  recentRecords: [],
};

const REREAD_AFTER_MS = 2000;

/** What the account has earned with its apps, and what is left of it. */
export const myEarnings = createAccountValue({
  read: askCreatorEarnings,
  guest: NONE,
  rereadAfterMs: REREAD_AFTER_MS,
});
