import type { App } from './app.ts';
import type { World } from './world.ts';

/** The answer gets lost; none comes at all; the one that the server gave; or a status that the gateway made up. */
type Back = 'lost' | 'none' | 'told' | number;

/**
 * What can befall a request: after how many milliseconds the server acts on it, null for never, and what comes back, so
 * long after that. `LATE` is as long as the life says.
 */
const LATE = -1;
const MISHAPS = {
  'lost before': [null, 'lost', 300],
  'lost after': [0, 'lost', 400],
  'never there': [null, 'none', 0],
  'no answer': [0, 'none', 0],
  'slow there': [LATE, 'told', 0],
  'slow back': [0, 'told', LATE],
  '429': [null, 429, 0],
  '503': [null, 503, 0],
  '500 after': [0, 500, 0],
  '504 before': [null, 504, 2000],
  '504 after': [0, 504, 2000],
  '504, then acts': [LATE, 504, 1500],
} as const satisfies Record<string, readonly [number | null, Back, number]>;

export type Mishap = keyof typeof MISHAPS;
export const MISHAP_KINDS = Object.keys(MISHAPS) as Mishap[];

/** These go out in every life. */
const SAYS_NOTHING =
  /recommendations|auth\/|chat\/completions|mobile\/events|plugins|sparks|steps$/;

/** The next requests that fit. */
export interface Trouble {
  on: RegExp;
  kinds: readonly Mishap[];
  times?: number;
  /** How often it befalls those that fit. */
  share?: number;
  lateMs?: number;
}

/** What a request asks of the server. */
export interface Asked {
  method: string;
  path: string;
  query: URLSearchParams;
  /** In small letters. */
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each service knows what it is sent.
  body: any;
}

export interface Answer {
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
}

export type Line = ReturnType<typeof createLine>;

/** The way from the devices to the server. */
export function createLine({
  clock,
  random,
  server,
  log,
}: Pick<World, 'clock' | 'random' | 'server' | 'log'>) {
  const line = {
    troubles: [] as Trouble[],
    /** Each way may take so much longer. */
    slowMs: 0,

    send(app: App, address: string, { method = 'GET', headers, body, signal }: RequestInit = {}) {
      const { pathname, searchParams } = new URL(address);
      const asked: Asked = {
        method: method.toUpperCase(),
        path: pathname,
        query: searchParams,
        headers: Object.fromEntries(new Headers(headers)),
        body: typeof body === 'string' && body ? JSON.parse(body) : {},
      };
      const { promise, resolve, reject } = Promise.withResolvers<object>();
      signal?.addEventListener('abort', () => reject(new DOMException('aborted', 'AbortError')));
      app.reach(() =>
        travel(app, asked, resolve, () => reject(new TypeError('Network request failed'))),
      );
      return promise;
    },
  };

  function travel(app: App, asked: Asked, resolve: (answer: object) => void, lose: () => void) {
    const name = `${asked.method} ${asked.path}`;
    const { mishap, lateMs = 7000 } = app.device.isOnline
      ? befall(name)
      : { mishap: 'lost before' as const };
    const [acts, back, after] = mishap ? MISHAPS[mishap] : [0, 'told' as const, 0];
    const isTold = mishap && app.device.isOnline;
    if (isTold || (asked.method !== 'GET' && !SAYS_NOTHING.test(name)))
      log(`  ${name} ${wordsOf(asked)}${mishap ? ` — ${mishap}` : ''}`);
    const late = (ms: number) => (ms === LATE ? lateMs : ms);
    const wayMs = () => 20 + random.below(60 + line.slowMs);
    const there = wayMs();
    let answer: Answer = { status: typeof back === 'number' ? back : 200, body: {} };
    if (acts !== null) {
      // It arrives, whatever has become of the app.
      clock.at(there + late(acts), () => {
        const given = server.answer(asked);
        if (back === 'told') answer = given;
      });
    }
    if (back === 'none') return;
    const waits = back === 'told' ? late(acts ?? 0) : 0;
    clock.at(
      there + waits + late(after) + wayMs(),
      () => (back === 'lost' ? lose() : resolve(asResponse(answer))),
      app,
    );
  }

  function befall(name: string): { mishap?: Mishap; lateMs?: number } {
    const trouble = line.troubles.find(({ on }) => on.test(name));
    if (!trouble || !random.often(trouble.share ?? 1)) return {};
    trouble.times = (trouble.times ?? 1) - 1;
    if (trouble.times <= 0) line.troubles = line.troubles.filter((other) => other !== trouble);
    return { mishap: random.pick(trouble.kinds), lateMs: trouble.lateMs };
  }
  return line;
}

function wordsOf({ body, headers }: Asked): string {
  const words = body.prompt ?? body.text ?? body.title ?? body.app_id ?? '';
  return `${words && `“${String(words).slice(0, 60)}” `}${body.idempotency_key ?? headers['idempotency-key'] ?? ''}`;
}

function asResponse({ status = 200, body = null, headers = {} }: Answer): object {
  return {
    status,
    ok: status < 300,
    headers: new Headers(headers),
    text: async () => (body === null ? '' : JSON.stringify(body)),
    json: async () => structuredClone(body),
  };
}
