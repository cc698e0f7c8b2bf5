import type { Failure, Result } from '@/kernel/net/result';
import { createBroadcast } from '@/kernel/signals/broadcast';
import type { Source } from '@/kernel/signals/cell';
import { subscribeForegroundLeave, subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { subscribeAccountLeaving } from './account-leaving';
import { type SessionIdentityKey, sessionIdentityKey } from './session-record';
import { isSessionSettled, isSignedIn, isSignedInSettled } from './session-settle';
import { readSession, subscribeAccountChange } from './session-store';

export interface AccountState<T> {
  /** Null while it is not known. Once read it stays, whatever becomes of later reads. */
  value: T | null;
  reading: boolean;
  /** How the last read failed; null after one that did not. */
  failure: Failure | null;
}

export interface AccountValueOptions<T> {
  /** Asks the server. Never runs for a guest. */
  read(): Promise<Result<T>>;
  /** What a guest has. */
  guest: T | null;
  /** Read again after the app was away for that long. */
  rereadAfterMs?: number;
  /** Read again and again while somebody listens and the app is in front. */
  everyMs?: number;
}

export interface AccountValue<T> extends Source<AccountState<T>> {
  /** Reads unless the value is there; joins a read that runs. A forced one is read afresh after that. */
  load(force?: boolean): Promise<AccountState<T>>;
  /** Changes what is known before the server tells it. A read that is under way gets the change too. */
  change(update: (value: T) => T): void;
  /** Drops everything, as at a sign-out. */
  release(): void;
}

const UNKNOWN: AccountState<never> = { value: null, reading: false, failure: null };

/**
 * Something that the server keeps for an account, and its one home in the app. It follows sign-ins and sign-outs, and
 * never shows one account's value under another's name. It does nothing before somebody asks for it.
 */
export function createAccountValue<T>({
  read,
  guest,
  rereadAfterMs,
  everyMs,
}: AccountValueOptions<T>): AccountValue<T> {
  const ofGuest: AccountState<T> = { ...UNKNOWN, value: guest };
  const states = createBroadcast<AccountState<T>>();
  let state: AccountState<T> = UNKNOWN;
  /** Whose the state is; null until it is known who the user is. */
  let owner: SessionIdentityKey | null = null;
  /** Something happened while nobody looked: the next who does reads again. */
  let isStale = false;
  /** Made while a read runs, whose answer may not know of them. */
  let changes: ((value: T) => T)[] = [];
  let timer: ReturnType<typeof setInterval> | undefined;

  function show(next: AccountState<T>): void {
    if (next === state) return;
    state = next;
    states.emit(state);
  }

  function followOwner(): void {
    const identity = isSessionSettled() || isSignedIn() ? sessionIdentityKey(readSession()) : null;
    if (identity === owner) return;
    owner = identity;
    changes = [];
    show(identity === 'guest' ? ofGuest : UNKNOWN);
  }

  const readOnce = createSingleFlight(async () => {
    if (!(await isSignedInSettled())) return followOwner();
    followOwner();
    const reader = owner;
    changes = [];
    isStale = false;
    show({ ...state, reading: true });
    const result = await read();
    // Whoever came in the meantime has a read of their own.
    if (reader !== owner) return;
    if (result.ok) {
      const value = changes.reduce((known, change) => change(known), result.value);
      show({ value, reading: false, failure: null });
    } else {
      show({ ...state, reading: false, failure: result.failure });
    }
  });

  function readAgain(): void {
    if (states.listening() > 0) void readOnce(true);
    else isStale = true;
  }

  const follow = createOnce(() => {
    subscribeAccountLeaving(release);
    subscribeAccountChange(() => {
      followOwner();
      readAgain();
    });
    subscribeOnlineReturn(readAgain);
    subscribeForegroundReturn((awayMs) => {
      if (rereadAfterMs !== undefined && awayMs >= rereadAfterMs) readAgain();
      keepReading();
    });
    subscribeForegroundLeave(rest);
    followOwner();
  });

  function keepReading(): void {
    if (everyMs === undefined || timer !== undefined || states.listening() === 0) return;
    timer = setInterval(() => void readOnce(true), everyMs);
  }

  function rest(): void {
    clearInterval(timer);
    timer = undefined;
  }

  function release(): void {
    owner = null;
    changes = [];
    show(ofGuest);
  }

  async function load(force = false): Promise<AccountState<T>> {
    follow();
    if (force || isStale || state.value === null || state.failure) await readOnce(force);
    return state;
  }

  return {
    get: () => state,
    load,
    subscribe(listener) {
      const unsubscribe = states.subscribe(listener);
      void load();
      keepReading();
      return () => {
        unsubscribe();
        if (states.listening() === 0) rest();
      };
    },
    change(update) {
      changes.push(update);
      if (state.value !== null) show({ ...state, value: update(state.value) });
    },
    release,
  };
}
