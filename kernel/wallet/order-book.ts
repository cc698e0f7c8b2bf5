import { listOf } from '@/kernel/net/fields';
import { momentNow } from '@/kernel/net/server-clock';
import { isRecord } from '@/kernel/net/values';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import type { RecordPrefix } from '@/kernel/workspace/stored-records';
import { isOpen, nextStep, type Order } from './order-life';

const MOST_ORDERS = 40;

/** The orders of one kind, the latest first. They lie on the device, since the app may end before an answer comes. */
export function createOrderBook<T extends Order>(prefix: RecordPrefix) {
  const record = createKeptRecord<readonly T[]>({
    prefix,
    empty: [],
    // Only the app writes rows, and each at once: one that has its key and its time is whole.
    parse: (stored) =>
      listOf(stored, [], (row) =>
        isRecord(row) && row.key && row.sent ? (row as object as T) : null,
      ),
    merge: (account, guest) => {
      const keys = account.map(({ key }) => key);
      return [...guest.filter(({ key }) => !keys.includes(key)), ...account];
    },
  });
  /** What the device could not take. It is ordered all the same, and known for this run of the app. */
  const unkept = new Map<WorkspaceBucket, readonly T[]>();

  async function change(
    update: (rows: readonly T[]) => readonly T[] | null,
    bucket: WorkspaceBucket,
  ): Promise<void> {
    if (await record.change(update, { bucket, tellUser: false })) return;
    const held = unkept.get(bucket) ?? [];
    unkept.set(bucket, update(held) ?? held);
  }

  const book = {
    /** As the device holds them at this moment: another tab may just have written one. */
    async rows(): Promise<readonly T[]> {
      return [...(unkept.get(workspaceCacheBucket()) ?? []), ...(await record.readNow())];
    },

    async find(key: string): Promise<T | undefined> {
      return (await book.rows()).find((row) => row.key === key);
    },

    /** Hears the orders at each change, made here or in another tab. */
    subscribe: record.subscribe,

    /** Writes the order. Is there a row that `isSame` picks, that one is taken up, with `again` if it is open. */
    async open(
      fresh: T,
      again: Partial<T> = {},
      isSame: (row: T) => boolean = () => false,
      bucket = workspaceCacheBucket(),
    ): Promise<T> {
      let order = fresh;
      await change((rows) => {
        const known = rows.find(isSame);
        order = known ? { ...known, ...(isOpen(known) && again) } : fresh;
        // Of others than those that have ended nobody could tell any more whether they were paid for.
        const isKept = (row: T, at: number) => at < MOST_ORDERS || nextStep(row) !== 'rest';
        if (!known) return [fresh, ...rows].filter(isKept);
        return rows.map((row) => (row === known ? order : row));
      }, bucket);
      return order;
    },

    /** Notes what `learn` makes of the row; null for no news. True when it was news, also to the other tabs. */
    async amend(
      key: string,
      learn: (row: T) => Partial<Order> | null,
      bucket = workspaceCacheBucket(),
    ): Promise<boolean> {
      let isNews = false;
      await change((rows) => {
        const row = rows.find((one) => one.key === key);
        const news = row && learn(row);
        isNews = Boolean(news);
        return news ? rows.map((one) => (one === row ? { ...row, ...news } : one)) : null;
      }, bucket);
      return isNews;
    },

    /** The user has seen what has come of it: asked for again, it is another order. */
    noteTold(key: string, bucket?: WorkspaceBucket): Promise<boolean> {
      const told = momentNow();
      return book.amend(key, (row) => (row.told ? null : { told }), bucket);
    },

    /** Nothing has come of it: asked for again, it is another order. */
    end(key: string, bucket?: WorkspaceBucket): Promise<boolean> {
      return book.amend(key, () => ({ isOver: true }), bucket);
    },
  };
  return book;
}
