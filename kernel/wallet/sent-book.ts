import { listOf, numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Result } from '@/kernel/net/result';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import type { RecordPrefix } from '@/kernel/workspace/stored-records';

/** A wish that costs something, as it went to the server. */
export interface SentWish {
  /** Names the very wish, with all that it was asked for with. */
  wish: string;
  /** The server carries it out, and charges for it, once for all requests that bring this key. */
  key: string;
  sentAt: number;
  /** When it was last sent once more, under the same key. */
  againAt?: number;
  /** What the server has made of it. Missing while no answer has come: it may have been carried out all the same. */
  came?: string;
  cameAt?: number;
}

const MOST_WISHES = 40;
/** It was turned away by who asked, or how often, before anybody looked at it. */
const UNREAD_STATUSES = [401, 429];

/**
 * The account of what was sent and costs something, one row for each wish. It lies on the device, since an answer may
 * get lost with the app, and another tab may send the same.
 *
 * No clock drops a row, as a clock may be moved: a wish without an answer stays until the server has said what came of
 * it.
 */
export function createSentBook<T extends SentWish>(
  prefix: RecordPrefix,
  read: (row: unknown) => T | null,
) {
  const book = createKeptRecord<readonly T[]>({
    prefix,
    empty: [],
    parse: (stored) => listOf(stored, [], read),
    echo: false,
  });

  return {
    /** The latest first, as the device holds them at this moment: another tab may just have written one. */
    rows: () => book.readNow(),

    /**
     * Call it before the wish is sent, and send what it gives: the same wish, if that still waits for an answer, and so
     * its key.
     */
    async note(fresh: T, bucket: WorkspaceBucket): Promise<T> {
      let sent = fresh;
      await book.change(
        (known) => {
          const last = known.find(({ wish }) => wish === fresh.wish);
          if (last && !isAnswered(last)) {
            sent = { ...last, againAt: fresh.sentAt };
            return known.map((row) => (row === last ? sent : row));
          }
          return withRoom([fresh, ...known.filter((other) => other !== last)]);
        },
        { bucket, tellUser: false },
      );
      return sent;
    },

    /** What has become known of a wish. True when that is news, also to the other tabs. */
    async amend(key: string, news: Partial<T>, bucket: WorkspaceBucket): Promise<boolean> {
      const isNews = (row: T) =>
        row.key === key &&
        Object.entries(news).some(([field, value]) => row[field as keyof T] !== value);
      const changed = await book.change(
        (known) =>
          known.some(isNews)
            ? known.map((row) => (row.key === key ? { ...row, ...news } : row))
            : null,
        { bucket, tellUser: false },
      );
      return changed !== null;
    },

    /** Nothing has come of it: asked for again, it is a new wish. */
    async forget(key: string, bucket: WorkspaceBucket): Promise<void> {
      await book.change(
        (known) =>
          known.some((row) => row.key === key) ? known.filter((row) => row.key !== key) : null,
        { bucket, tellUser: false },
      );
    },
  };
}

export function isAnswered({ came }: SentWish): boolean {
  return came !== undefined;
}

/**
 * Whether nothing has come of the wish. An earlier request for it, whose answer got lost, may have been carried out: only
 * a server that has looked at the wish knows that it wasn't.
 */
export function isRefused(answer: Result<unknown>): boolean {
  if (answer.ok || paidOf(answer) !== 'refused') return false;
  const { reason, status } = answer.failure;
  return reason !== 'signed-out' && !UNREAD_STATUSES.includes(status);
}

/** The server may still be at work on what was sent a moment ago. */
export function lastSentAt({ sentAt, againAt }: SentWish): number {
  return againAt ?? sentAt;
}

/** What was answered goes first: of the others nobody could tell any more whether they were paid for. */
function withRoom<T extends SentWish>(rows: readonly T[]): readonly T[] {
  if (rows.length <= MOST_WISHES) return rows;
  const oldest = rows.filter(isAnswered).at(-1) ?? rows.at(-1);
  return rows.filter((row) => row !== oldest);
}

/** What each row has, whoever has written it. */
export function readSent(row: unknown): SentWish | null {
  const [wish, key] = [textOf(row, 'wish'), textOf(row, 'key')];
  const sentAt = numberOf(row, 'sentAt');
  if (!wish || !key || sentAt === null) return null;
  const [came, cameAt] = [textOf(row, 'came'), numberOf(row, 'cameAt')];
  const againAt = numberOf(row, 'againAt');
  return withoutNone({ wish, key, sentAt, againAt, came, cameAt });
}
