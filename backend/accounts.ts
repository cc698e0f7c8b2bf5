import { randomUUID } from 'node:crypto';
import type { Wishes } from './wishes.ts';

export interface Account {
  id: string;
  username: string;
  displayName: string | null;
  email: string | null;
  /** Null for who signs in with Google or Microsoft alone. */
  password: string | null;
  bio?: string;
  /** An address of the web. */
  avatarUrl?: string;
}

export const DEMO_ACCOUNTS = [
  { username: 'ana', displayName: 'Ana', email: 'ana@example.com', password: 'ana-demo' },
  { username: 'ben', displayName: 'Ben', email: 'ben@example.com', password: 'ben-demo' },
];

/** What a token says. It needs no record here, so that whoever is signed in stays so when the stand-in restarts. */
interface Claims {
  sub: string;
  exp: number;
  /** How often the account had signed out before. */
  signOuts: number;
}

const REFRESH_LIFE_SECONDS = 30 * 86_400;

/** Who there is, and whom a token stands for. */
export class Accounts {
  private readonly all: Account[] = DEMO_ACCOUNTS.map((demo) => ({
    id: `u-${demo.username}`,
    ...demo,
  }));
  /** By account. A sign-out ends all of its tokens. */
  private readonly signOuts = new Map<string, number>();
  private readonly wish: { tokenLifeSeconds: number };

  constructor(wishes: Wishes) {
    this.wish = wishes('accounts', { tokenLifeSeconds: 3600 });
  }

  find(login: string): Account | undefined {
    const wanted = login.trim().toLowerCase();
    return this.all.find(
      ({ username, email }) => username.toLowerCase() === wanted || email?.toLowerCase() === wanted,
    );
  }

  withId(wanted: string | undefined): Account | undefined {
    return this.all.find(({ id }) => id === wanted);
  }

  add(account: Omit<Account, 'id'>): Account {
    const added = { id: `u-${randomUUID().slice(0, 8)}`, ...account };
    this.all.push(added);
    return added;
  }

  /** Neither its password nor any of its tokens is good for anything from then on. */
  remove(account: Account): void {
    this.all.splice(this.all.indexOf(account), 1);
  }

  grantTo(account: Account) {
    return {
      access_token: this.tokenFor(account, 'acc'),
      refresh_token: this.tokenFor(account, 'ref'),
      session_id: `ses-${randomUUID().slice(0, 8)}`,
      user: describeAccount(account),
    };
  }

  refresh(refreshToken: string): string | null {
    const account = this.holderOf(refreshToken, 'ref');
    return account && this.tokenFor(account, 'acc');
  }

  /** The account behind an Authorization header; null for none, an unknown or an expired token. */
  behind(authorization: string | undefined): Account | null {
    return this.holderOf(authorization?.replace(/^Bearer /, '') ?? '', 'acc');
  }

  signOut(authorization: string | undefined): void {
    const account = this.behind(authorization);
    if (account) this.signOuts.set(account.id, this.signOutsOf(account) + 1);
  }

  private holderOf(token: string, kind: 'acc' | 'ref'): Account | null {
    const claims = token.startsWith(`${kind}.`) ? readClaims(token) : null;
    const account = this.all.find(({ id }) => id === claims?.sub);
    if (!claims || !account) return null;
    const isOver = claims.exp <= Date.now() / 1000 || claims.signOuts < this.signOutsOf(account);
    return isOver ? null : account;
  }

  private tokenFor(account: Account, kind: 'acc' | 'ref'): string {
    const life = kind === 'acc' ? this.wish.tokenLifeSeconds : REFRESH_LIFE_SECONDS;
    const claims: Claims = {
      sub: account.id,
      exp: Math.floor(Date.now() / 1000) + life,
      signOuts: this.signOutsOf(account),
    };
    const written = Buffer.from(JSON.stringify(claims)).toString('base64url');
    return `${kind}.${written}.${randomUUID()}`;
  }

  private signOutsOf({ id }: Account): number {
    return this.signOuts.get(id) ?? 0;
  }
}

export function describeAccount({ id, username, displayName, email }: Account) {
  return { id, username, display_name: displayName, email, account_type: null };
}

function readClaims(token: string): Claims | null {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
  } catch {
    return null;
  }
}
