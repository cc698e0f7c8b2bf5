import type { Account } from './accounts.ts';
import type { Wishes } from './wishes.ts';

// Times are in seconds.

interface Movement {
  id: string;
  scene: string;
  kind: 'debit' | 'credit';
  amount: number;
  created_at: number;
}

interface Subscription {
  id: string;
  app_id: string;
  subscription_type: string;
  credits_paid: number;
  starts_at: number;
  expires_at: number;
  status: 'active';
  remaining_days: number;
}

interface Membership {
  tier: string;
  status?: string;
  period?: string;
  renews_at?: string;
}

interface Purse {
  membership: Membership;
  /** The newest first. */
  movements: Movement[];
  subscriptions: Subscription[];
  /** What went from the account's earnings into memberships. */
  exchanged: number;
}

const ANAS_MEMBERSHIP = {
  tier: 'pro',
  status: 'active',
  period: 'monthly',
  renews_at: '2030-01-01T00:00:00Z',
};
const DAY_SECONDS = 86_400;

/** What each account holds, and where its credits went. One demo account is a member, so that both looks can be seen. */
export class Purses {
  private readonly purses = new Map<string, Purse>();
  private readonly wish: {
    credits: Record<string, number>;
    /** What each account has earned with its apps. */
    earned: Record<string, number>;
  };

  constructor(wishes: Wishes) {
    this.wish = wishes('purses', { credits: { ana: 1280, ben: 320 }, earned: { ana: 40 } });
    const movements = [
      movement(3, 'chat', 'debit', 3, 1),
      movement(2, 'image_generation', 'debit', 10, 2),
      movement(1, 'recharge', 'credit', 1000, 9),
    ];
    this.purses.set('ana', {
      membership: ANAS_MEMBERSHIP,
      movements,
      subscriptions: [],
      exchanged: 0,
    });
  }

  creditsOf({ username }: Account): number {
    return this.wish.credits[username] ?? 0;
  }

  earnedBy({ username }: Account): number {
    return this.wish.earned[username] ?? 0;
  }

  /** Of what somebody has paid for one of the account's apps, half is its own. */
  earn({ username }: Account, paid: number): void {
    this.wish.earned[username] = (this.wish.earned[username] ?? 0) + Math.floor(paid / 2);
  }

  of({ username }: Account): Purse {
    const held = this.purses.get(username);
    if (held) return held;
    const purse = { membership: { tier: 'free' }, movements: [], subscriptions: [], exchanged: 0 };
    this.purses.set(username, purse);
    return purse;
  }

  /** False, and nothing moves, when there is not enough for a payment. */
  move(account: Account, kind: Movement['kind'], amount: number, scene: string): boolean {
    const credits = this.creditsOf(account) + (kind === 'debit' ? -amount : amount);
    if (!(amount >= 0 && credits >= 0)) return false;
    this.wish.credits[account.username] = credits;
    const { movements } = this.of(account);
    movements.unshift(movement(movements.length + 1, scene, kind, amount));
    return true;
  }
}

function movement(
  number: number,
  scene: string,
  kind: Movement['kind'],
  amount: number,
  daysAgo = 0,
): Movement {
  const created_at = Math.floor(Date.now() / 1000) - daysAgo * DAY_SECONDS;
  return { id: `l${number}`, scene, kind, amount, created_at };
}
