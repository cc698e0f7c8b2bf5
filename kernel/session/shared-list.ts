import { activeLocale } from '@/kernel/i18n/active-locale';
import type { Result } from '@/kernel/net/result';
import { createBroadcast } from '@/kernel/signals/broadcast';
import type { Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { createListCopy, type ListCopy, type ListUpdate } from './list-copy';
import { sessionIdentityKey } from './session-record';
import { isSignedInSettled } from './session-settle';
import { readSession, subscribeAccountChange } from './session-store';

type Rows<T> = readonly T[];

interface SharedListOptions<T> {
  /** The beginning of the keys under which the device keeps the lists. */
  key: string;
  /** Asks the server. */
  read(id: string): Promise<Result<Rows<T>>>;
  /** Checks what was stored, already parsed as JSON; null when it is no such list. */
  parse(stored: unknown): Rows<T> | null;
  /** How long an answer counts as fresh, and is not asked for again. */
  freshMs: number;
  /**
   * The ids of the lists that the first screens show. They are read from the device together, as soon as one of them is
   * asked for.
   */
  first?: readonly string[];
  /** False for lists that are the same in every language. */
  speaks?: boolean;
  /** The lists that one account has of its own. They stay in memory and go with it, and may truly be empty. */
  isOwn?(id: string): boolean;
  /** False for a list that the next start has no use for, such as the hits of a search. */
  isKept?(id: string): boolean;
}

/** Lists by their ids. What they hand out is shared: never write into it. */
export interface SharedList<T> {
  /** The rows at hand, however old, for the first frame. Asks no server. */
  get(id: string): Rows<T> | null;
  /** The same for a view, by `useValue`. It asks no server either: that is for `load`. */
  of(id: string): Source<Rows<T> | null>;
  /** The same, once it is known what the last run of the app has left. */
  restore(id: string): Promise<Rows<T> | null>;
  /**
   * Asks the server, unless the list is fresh; a list kept from the last run never is. An empty answer never replaces
   * rows that are there, and after a failure `get` still has them.
   */
  load(id: string, options?: { force?: boolean }): Promise<Result<Rows<T>>>;
  /** Takes a list that has come along with another answer. */
  put(id: string, rows: Rows<T>): void;
  /**
   * Changes all lists for something that the server has just confirmed, also those that are on their way. Null makes
   * a list old.
   */
  change(update: ListUpdate<T>): void;
}

/** Lists that the server has for everybody, and their one home in the app: at hand at once, also at the next start. */
export function createSharedList<T>({
  key,
  first = [],
  speaks = true,
  isOwn = () => false,
  isKept = () => true,
  ...options
}: SharedListOptions<T>): SharedList<T> {
  const copies = new Map<string, ListCopy<T>>();
  const ownPlaces = new Map<string, string>();
  const sources = new Map<string, Source<Rows<T> | null>>();
  /** Tells the id of each list that has changed. */
  const changes = createBroadcast<string>();
  let restoredIn: string | null = null;

  /** The key under which a list is kept. It names the language, since cards in another one are of no use. */
  function placeOf(id: string): string {
    const language = speaks && activeLocale();
    const owner = isOwn(id) && sessionIdentityKey(readSession());
    return [key, id, language, owner].filter(Boolean).join(':');
  }

  function copyOf(id: string): ListCopy<T> {
    const place = placeOf(id);
    const known = copies.get(place);
    if (known) return known;
    const copy = createListCopy({
      ...options,
      id,
      storageKey: isKept(id) && !isOwn(id) ? place : null,
      mayBeEmpty: isOwn(id),
      isCurrent: () => place === placeOf(id),
      onChange: () => changes.emit(id),
    });
    copies.set(place, copy);
    if (isOwn(id)) {
      ownPlaces.set(place, id);
      followAccount();
    }
    return copy;
  }

  const followAccount = createOnce(() =>
    subscribeAccountChange(() => {
      const left = [...ownPlaces];
      ownPlaces.clear();
      for (const [place] of left) copies.delete(place);
      for (const [, id] of left) changes.emit(id);
    }),
  );

  /** Like `copyOf`, for lists that are to be shown: what the device has kept is read too. */
  function open(id: string): ListCopy<T> {
    if (restoredIn !== activeLocale()) {
      restoredIn = activeLocale();
      for (const other of first) void copyOf(other).restore();
    }
    const copy = copyOf(id);
    void copy.restore();
    return copy;
  }

  function sourceOf(id: string): Source<Rows<T> | null> {
    const get = () => open(id).get();
    return {
      get,
      subscribe: (listener) =>
        changes.subscribe((changed) => {
          if (changed === id) listener(get());
        }),
    };
  }

  return {
    get: (id) => open(id).get(),
    of(id) {
      const source = sources.get(id) ?? sourceOf(id);
      sources.set(id, source);
      return source;
    },
    async restore(id) {
      await open(id).restore();
      return open(id).get();
    },
    async load(id, { force = false } = {}) {
      if (isOwn(id) && !(await isSignedInSettled())) {
        return { ok: false, failure: { reason: 'signed-out', status: 0, error: 'http' } };
      }
      return open(id).load(force);
    },
    put: (id, rows) => open(id).put(rows),
    change(update) {
      for (const copy of copies.values()) copy.change(update);
    },
  };
}
