import type { Clock } from '../world/clock.ts';
import type { Answer, Asked } from '../world/line.ts';
import type { Random } from '../world/random.ts';
import { type Account, openAccount } from './account.ts';
import { MARKET } from './market.ts';
import { createTill, PAYMENTS } from './payments.ts';
import { FOR_ALL, FOR_USERS } from './platform.ts';
import { startWork, WORKS } from './works.ts';
import { type List, WORKSPACE } from './workspace.ts';

const DAY_MS = 86_400_000;

export type Server = ReturnType<typeof createServer>;

export interface Call extends Asked {
  server: Server;
  account: Account;
  /** What the brackets of the address stand for. */
  parts: string[];
  /** Does it once for each key of the account. The request brings it, as a rule. */
  once<T>(work: () => T, key?: string): T;
}

/** By method and address. */
export type Services = readonly (readonly [RegExp, (call: Call) => Answer])[];

const SERVICES: Services = [...FOR_USERS, ...WORKS, ...MARKET, ...WORKSPACE];

/** An honest server: its lists tell the truth, and it carries out each key once in 24 hours. */
export function createServer(clock: Clock, random: Random) {
  const accounts = new Map<string, Account>();
  const tokens = new Map<string, string>();
  const done = new Map<string, { at: number; made: unknown }>();
  let ids = 0;
  const server = {
    now: clock.now,
    random,
    /** How long a work takes. */
    jobSeconds: 60,
    /** Where it knows no keys, and does what it is asked as often as it is asked. */
    forgets: null as RegExp | null,
    till: createTill(),

    nextId(kind: string): string {
      ids += 1;
      return `${kind}_${String(ids).padStart(5, 'x')}`;
    },
    accounts: () => [...accounts.values()],
    account(name: string): Account {
      const account = accounts.get(name) ?? openAccount(name);
      accounts.set(name, account);
      return account;
    },
    /** Good for the renewal of a session as well. */
    tokenFor(name: string): string {
      const token = server.nextId(`token-of-${name}`);
      tokens.set(token, name);
      return token;
    },
    renew(token: string): string | null {
      const name = tokens.get(token);
      return name ? server.tokenFor(name) : null;
    },
    expire(name: string) {
      for (const [token, owner] of tokens) if (owner === name) tokens.delete(token);
    },
    /** Somebody orders a work on another device. */
    startWork(name: string, prompt: string) {
      startWork(server, server.account(name), 'music', prompt).isForeign = true;
    },
    /** Writes it on another device. */
    write(name: string, list: List, { title, body }: { title: string; body: string }) {
      const row = { id: server.nextId('w'), title, text: body, done: false, at: clock.now() };
      server
        .account(name)
        [list].unshift({ ...row, createdAt: new Date(clock.now()).toISOString() });
    },
    answer(asked: Asked): Answer {
      const address = `${asked.method} ${asked.path}`;
      const open = [...FOR_ALL, ...PAYMENTS].find(([known]) => known.test(address));
      if (open) return open[1](asked, server);
      const [known, serve] = SERVICES.find(([known]) => known.test(address)) ?? [];
      if (!known || !serve) return { status: 404, body: {} };
      const name = tokens.get(asked.headers.authorization?.replace('Bearer ', '') ?? '');
      if (!name) return { status: 401, body: { message: 'Sign in' } };
      const [, ...parts] = known.exec(address) ?? [];
      return serve({ ...asked, server, account: server.account(name), parts, once });

      function once<T>(
        work: () => T,
        key = asked.headers['idempotency-key'] ?? asked.body.idempotency_key,
      ): T {
        if (!key || server.forgets?.test(address)) return work();
        const earlier = done.get(`${name} ${key}`);
        if (earlier && clock.now() - earlier.at < DAY_MS) return earlier.made as T;
        const made = work();
        // What was refused has cost nothing, and may succeed the next time.
        if (made) done.set(`${name} ${key}`, { at: clock.now(), made });
        return made;
      }
    },
  };
  return server;
}
