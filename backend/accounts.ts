import { randomUUID } from 'node:crypto';
import type { Platform } from './platform.ts';

export interface Account {
  id: string;
  username: string;
  displayName: string | null;
  email: string | null;
  /** Null for who signs in with Google or Microsoft alone. */
  password: string | null;
}

export const DEMO_ACCOUNTS = [
  { username: 'ana', displayName: 'Ana', email: 'ana@example.com', password: 'ana-demo' },
  { username: 'ben', displayName: 'Ben', email: 'ben@example.com', password: 'ben-demo' },
];

/** Who there is, and who holds which token. */
export class Accounts {
  private readonly all: Account[] = DEMO_ACCOUNTS.map((demo) => ({
    id: `u-${demo.username}`,
    ...demo,
  }));
  private readonly accessTokens = new Map<string, string>();
  private readonly refreshTokens = new Map<string, string>();
  private readonly wish: { tokenLifeSeconds: number };

  constructor(wishes: Platform['wishes']) {
    this.wish = wishes('accounts', { tokenLifeSeconds: 3600 });
  }

  find(login: string): Account | undefined {
    const wanted = login.trim().toLowerCase();
    return this.all.find(
      ({ username, email }) => username.toLowerCase() === wanted || email?.toLowerCase() === wanted,
    );
  }

  add(account: Omit<Account, 'id'>): Account {
    const added = { id: `u-${randomUUID().slice(0, 8)}`, ...account };
    this.all.push(added);
    return added;
  }

  grantTo(account: Account) {
    const refreshToken = `ref-${randomUUID()}`;
    this.refreshTokens.set(refreshToken, account.id);
    return {
      access_token: this.accessTokenFor(account.id),
      refresh_token: refreshToken,
      session_id: `ses-${randomUUID().slice(0, 8)}`,
      user: describeAccount(account),
    };
  }

  refresh(refreshToken: string): string | null {
    const id = this.refreshTokens.get(refreshToken);
    return id ? this.accessTokenFor(id) : null;
  }

  /** The account behind an Authorization header; null for none, an unknown or an expired token. */
  behind(authorization: string | undefined): Account | null {
    const token = authorization?.replace(/^Bearer /, '') ?? '';
    const id = this.accessTokens.get(token);
    if (!id || expiryOf(token) <= Date.now() / 1000) return null;
    return this.all.find((account) => account.id === id) ?? null;
  }

  signOut(authorization: string | undefined): void {
    const account = this.behind(authorization);
    if (!account) return;
    for (const tokens of [this.accessTokens, this.refreshTokens]) {
      for (const [token, id] of tokens) if (id === account.id) tokens.delete(token);
    }
  }

  private accessTokenFor(id: string): string {
    const expiry = { exp: Math.floor(Date.now() / 1000) + this.wish.tokenLifeSeconds };
    const claims = Buffer.from(JSON.stringify(expiry)).toString('base64url');
    const token = `acc.${claims}.${randomUUID()}`;
    this.accessTokens.set(token, id);
    return token;
  }
}

export function describeAccount({ id, username, displayName, email }: Account) {
  return { id, username, display_name: displayName, email, account_type: null };
}

function expiryOf(token: string): number {
  const claims = Buffer.from(token.split('.')[1] ?? '', 'base64url').toString();
  return Number(JSON.parse(claims).exp);
}
