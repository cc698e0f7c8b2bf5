import type { RecordPrefix } from '@/kernel/workspace/stored-records';
import { MISHAP_KINDS, type Mishap } from './line.ts';
import type { Random } from './random.ts';

/** What befalls people in every model. */
export type Fate =
  | { do: 'wait' | 'away'; ms: number }
  | { do: 'trouble'; on: string; kind: Mishap; times: number; lateMs: number }
  /** The system ends the app when it has reached out so often again. */
  | { do: 'end'; after: number }
  | { do: 'line'; is: boolean }
  | { do: 'clock'; by: number }
  | { do: 'refuse'; how: 'read' | 'write'; key: KeptKey }
  /** The app hears of it at once, or by its next request. */
  | { do: 'expire'; isHeard: boolean }
  | { do: 'account'; name: string | null };

/** With what the key of something that the device keeps begins; 'orvanta' for anything. */
export type KeptKey = RecordPrefix | 'orvanta.guest.entitlement' | 'orvanta';

const HOUR = 3_600_000;

/** Draws them. `on` names requests, and `keys` what the device may refuse to read or to write. */
export function createFates(random: Random, on: readonly string[], keys: readonly KeptKey[]) {
  return {
    wait: (...ms: number[]): Fate => ({ do: 'wait', ms: random.pick(ms) }),
    away: (): Fate => ({ do: 'away', ms: random.pick([3000, 40_000, HOUR]) }),
    trouble: (): Fate => ({
      do: 'trouble',
      on: random.pick(on),
      kind: random.pick(MISHAP_KINDS),
      times: random.pick([1, 1, 2, 2, 3, 5]),
      lateMs: random.pick([3000, 9000, 20_000, 50_000]),
    }),
    end: (): Fate => ({ do: 'end', after: random.below(60) }),
    line: (): Fate => ({ do: 'line', is: random.often(0.6) }),
    clock: (): Fate => ({
      do: 'clock',
      by: random.pick([HOUR, -HOUR, 48 * HOUR, -24 * HOUR, 365 * 24 * HOUR]),
    }),
    refuse: (): Fate => ({
      do: 'refuse',
      how: random.pick(['read', 'write']),
      key: random.pick(keys),
    }),
    expire: (): Fate => ({ do: 'expire', isHeard: random.often(0.5) }),
    account: (): Fate => ({ do: 'account', name: random.pick(['ana', 'ben', null]) }),
  };
}
