import { parseJson } from '@/kernel/net/parse-json';
import { type KvRead, readKv } from '@/kernel/storage/kv-store';
import { GUEST_BUCKET, type WorkspaceBucket } from './bucket';
import { adoptFormer } from './former-keys';
import { joinBoth, readCarried } from './guest-carry';
import { type RecordPrefix, recordKey, STORED_RECORDS } from './stored-records';

export interface RecordForm<T> {
  /** The beginning of the storage key. `STORED_RECORDS` says what sign-in, sign-out and deletion do to it. */
  prefix: RecordPrefix;
  /** What a workspace holds that has stored nothing. */
  empty: T;
  /** Checks what was stored, already parsed where it was JSON; null when it is no such record. */
  parse(stored: unknown): T | null;
  /** Joins both values when an account and the guest who signs in each have one; without it the account's wins. */
  merge?(account: T, guest: T): T;
  /** Keys of earlier releases, which become the guest's copy while there is none. Lists are joined in this order. */
  former?: readonly string[];
}

export type RecordCopy<T> = ReturnType<typeof createRecordCopy<T>>;

/** How a record lies on the device, one copy a workspace. */
export function createRecordCopy<T>({ prefix, empty, parse, merge, former }: RecordForm<T>) {
  const isCarried = STORED_RECORDS[prefix].guest === 'carried';
  const keyOf = (bucket: WorkspaceBucket) => recordKey(prefix, bucket);

  const mergeTexts =
    merge &&
    ((account: string, guest: string): string =>
      JSON.stringify(merge(parseText(account), parseText(guest))));

  function parseText(text: string | null): T {
    if (text === null) return empty;
    try {
      const whole = joinBoth(text, mergeTexts);
      // A bare text is one, too.
      return parse(parseJson(whole) ?? whole) ?? empty;
    } catch {
      return empty;
    }
  }

  return {
    prefix,
    empty,
    isCarried,
    keyOf,
    parseText,
    /** Reads the copy of the present workspace. A guest's moves into the account that reads. */
    async read(bucket: WorkspaceBucket): Promise<KvRead> {
      if (former && bucket === GUEST_BUCKET) {
        await adoptFormer(keyOf(bucket), former, (value) => parse(value) !== null);
      }
      return isCarried ? readCarried(keyOf, mergeTexts) : readKv(keyOf(bucket));
    },
  };
}
