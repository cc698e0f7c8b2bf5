import type { Failure, Result } from '@/kernel/net/result';
import { createBroadcast } from '@/kernel/signals/broadcast';
import type { Source } from '@/kernel/signals/cell';
import { subscribeForegroundLeave, subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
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

interface AccountValueOptions<T> {
  /** Asks the server. Never runs for a guest. */
  read(): Promise<Result<T>>;
  /** What a guest has. */
  guest: T | null;
  /** Read again after the app was away for that long. */
  rereadAfterMs?: number;
  /** Read again and again while somebody listens and the app is in front. */
  everyMs?: number;
  /** An account that comes back while the app runs finds at once what it had, until it has been read again. */
  remembers?: boolean;
}

interface AccountValue<T> extends Source<AccountState<T>> {
  /** Reads unless the value is known, and joins a read that is under way. With `force` it then reads once more. */
  load(force?: boolean): Promise<AccountState<T>>;
  /** Changes what is known before the server tells it. A read that is under way gets the change too. */
  change(update: (value: T) => T): void;
  /** Sets the value, where it doesn't matter what was known before. */
  put(value: T): void;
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
  remembers = false,
}: AccountValueOptions<T>): AccountValue<T> {
  const ofGuest: AccountState<T> = { ...UNKNOWN, value: guest };
  const states = createBroadcast<AccountState<T>>();
  let state: AccountState<T> = UNKNOWN;
  /** Whose value the state holds; null until it is known who the user is. */
  let owner: SessionIdentityKey | null = null;
  /**
   * Counts each change of owner, even back to an earlier one: an answer for one owner must not delay or reach the next.
   */
  let stay = 0;
  /** Set when something happened while nobody listened: the next listener makes it read again. */
  let isStale = false;
  /** Changes made while a read runs: its answer may not know of them. */
  let changes: ((value: T) => T)[] = [];
  const remembered = new Map<SessionIdentityKey, T>();
  let timer: ReturnType<typeof setInterval> | undefined;

  function show(next: AccountState<T>): void {
    if (next === state) return;
    state = next;
    if (remembers && owner && next.value !== null) remembered.set(owner, next.value);
    states.emit(state);
  }

  function changeOwner(next: SessionIdentityKey | null): void {
    owner = next;
    stay += 1;
    changes = [];
  }

  function followOwner(): void {
    const identity = isSessionSettled() || isSignedIn() ? sessionIdentityKey(readSession()) : null;
    if (identity === owner) return;
    changeOwner(identity);
    const value = identity && remembered.get(identity);
    if (identity === 'guest') show(ofGuest);
    else show(value == null ? UNKNOWN : { ...UNKNOWN, value });
  }

  const readIn = createKeyedSingleFlight(async (asked: number) => {
    // A forced read waits for the one before it, and the account may have gone by then.
    if (asked !== stay) return;
    changes = [];
    isStale = false;
    show({ ...state, reading: true });
    const result = await read();
    if (asked !== stay) return;
    if (result.ok) {
      const value = changes.reduce((known, change) => change(known), result.value);
      show({ value, reading: false, failure: null });
    } else {
      show({ ...state, reading: false, failure: result.failure });
    }
  });

  async function readNow(force?: boolean): Promise<void> {
    await isSignedInSettled();
    followOwner();
    if (isSignedIn()) await readIn(stay, force);
  }

  function readAgain(force = true): void {
    if (states.listening() > 0) void readNow(force);
    else isStale = true;
  }

  const follow = createOnce(() => {
    subscribeAccountLeaving(release);
    subscribeAccountChange(() => {
      followOwner();
      // Not forced: at a start the first read has waited for this very account.
      readAgain(false);
    });
    subscribeOnlineReturn(() => readAgain());
    subscribeForegroundReturn((awayMs) => {
      if (rereadAfterMs !== undefined && awayMs >= rereadAfterMs) readAgain();
      keepReading();
    });
    subscribeForegroundLeave(rest);
    followOwner();
  });

  function keepReading(): void {
    if (everyMs === undefined || timer !== undefined || states.listening() === 0) return;
    timer = setInterval(() => void readNow(true), everyMs);
  }

  function rest(): void {
    clearInterval(timer);
    timer = undefined;
  }

  function release(): void {
    changeOwner(null);
    show(ofGuest);
  }

  async function load(force = false): Promise<AccountState<T>> {
    follow();
    if (force || isStale || state.value === null || state.failure) await readNow(force);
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
    put(value) {
      changes.push(() => value);
      show({ ...state, value });
    },
    release,
  };
}
