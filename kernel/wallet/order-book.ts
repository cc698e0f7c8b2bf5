import { fieldOf, flagOf, listOf, numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { type Moment, momentNow } from '@/kernel/net/server-clock';
import { type WorkspaceBucket, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import type { RecordPrefix } from '@/kernel/workspace/stored-records';
import { isOpen, type Order } from './order-life';

const MOST_ORDERS = 40;

/** The orders of one kind, the latest first. They lie on the device, since the app may end before an answer comes. */
export function createOrderBook<T extends Order>(
  prefix: RecordPrefix,
  read: (row: unknown) => T | null,
) {
  const record = createKeptRecord<readonly T[]>({
    prefix,
    empty: [],
    parse: (stored) => listOf(stored, [], read),
    merge: (account, guest) => {
      const keys = account.map(({ key }) => key);
      return [...guest.filter(({ key }) => !keys.includes(key)), ...account];
    },
  });
  /** What the device could not take. It is ordered all the same, and known for this run of the app. */
  const unkept = new Map<WorkspaceBucket, readonly T[]>();

  /** Whether `update` was asked at all. */
  async function change(
    update: (rows: readonly T[]) => readonly T[] | null,
    bucket: WorkspaceBucket,
  ): Promise<boolean> {
    let isRead = false;
    const known = (rows: readonly T[]) => {
      isRead = true;
      return update(rows);
    };
    await record.change(known, { bucket, tellUser: false });
    return isRead;
  }

  const book = {
    /** As the device holds them at this moment: another tab may just have written one. */
    async rows(): Promise<readonly T[]> {
      return [...(unkept.get(workspaceCacheBucket()) ?? []), ...(await record.readNow())];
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
      const isRead = await change((rows) => {
        const known = rows.find(isSame);
        order = known ? { ...known, ...(isOpen(known) && again) } : fresh;
        return known
          ? rows.map((row) => (row === known ? order : row))
          : withRoom([fresh, ...rows]);
      }, bucket);
      if (!isRead) unkept.set(bucket, [fresh, ...(unkept.get(bucket) ?? [])]);
      return order;
    },

    /** Notes what `learn` makes of the row; null for no news. True when it was news, also to the other tabs. */
    async amend(
      key: string,
      learn: (row: T) => Partial<T> | null,
      bucket: WorkspaceBucket,
    ): Promise<boolean> {
      let isNews = false;
      const update = (rows: readonly T[]) => {
        const row = rows.find((one) => one.key === key);
        const news = row && learn(row);
        isNews = Boolean(news);
        return news ? rows.map((one) => (one === row ? { ...row, ...news } : one)) : null;
      };
      const held = unkept.get(bucket) ?? [];
      if (held.some((row) => row.key === key)) unkept.set(bucket, update(held) ?? held);
      else await change(update, bucket);
      return isNews;
    },

    /** The user has seen what has come of it: asked for again, it is another order. */
    noteTold(key: string, bucket: WorkspaceBucket): Promise<boolean> {
      const told = momentNow();
      return book.amend(key, (row) => (row.told ? null : ({ told } as Partial<T>)), bucket);
    },
  };
  return book;
}

/** What has ended goes first: of the others nobody could tell any more whether they were paid for. */
function withRoom<T extends Order>(rows: readonly T[]): readonly T[] {
  if (rows.length <= MOST_ORDERS) return rows;
  const oldest = rows.findLast((row) => !isOpen(row)) ?? rows.at(-1);
  return rows.filter((row) => row !== oldest);
}

/** What each row has, whoever has written it. */
export function readOrder(row: unknown): Order | null {
  const [key, wish, sent] = [textOf(row, 'key'), textOf(row, 'wish'), momentOf(row, 'sent')];
  if (!key || !wish || !sent) return null;
  return withoutNone({
    ...{ key, wish, sent },
    sentAgain: momentOf(row, 'sentAgain'),
    came: textOf(row, 'came'),
    told: momentOf(row, 'told'),
    isStopped: flagOf(row, 'isStopped') || null,
    isOver: flagOf(row, 'isOver') || null,
  });
}

function momentOf(row: unknown, name: string): Moment | null {
  return fieldOf(row, name, (moment) => {
    const at = numberOf(moment, 'at');
    if (at === null) return null;
    const [span, timer] = [textOf(moment, 'span'), numberOf(moment, 'timer')];
    return withoutNone({ at, span, timer, server: numberOf(moment, 'server') });
  });
}
