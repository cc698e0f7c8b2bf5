import { createKeyLine } from '@/kernel/signals/key-line';
import { deleteKv, type KvRead, readKv, setKv } from '@/kernel/storage/kv-store';
import {
  GUEST_BUCKET,
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from './bucket';

/** The storage key of one record in that bucket. */
type KeyOfBucket = (bucket: WorkspaceBucket) => string;

/** Joins the texts of an account and a guest that both hold something. Joining twice must change nothing. */
type MergeCarried = (account: string, guest: string) => string;

const NOTHING: KvRead = { failed: false, text: null };

/** Marks a text that holds two copies, an account's and a guest's. No record begins like this. */
const BOTH = 'both:';

/**
 * Keeps the two copies side by side until the store reads them: for callers that don't know how the store joins them.
 */
export const keepBoth: MergeCarried = (account, guest) => BOTH + JSON.stringify([account, guest]);

/** The account's text, with what was moved beside it joined in. */
export function joinBoth(text: string, merge?: MergeCarried): string {
  if (!text.startsWith(BOTH)) return text;
  const [account, guest]: [string, string] = JSON.parse(text.slice(BOTH.length));
  const own = joinBoth(account, merge);
  return merge ? merge(own, joinBoth(guest, merge)) : own;
}

const lines = createKeyLine();
let blocked = false;

/** Nothing of a guest's moves into an account until `resetGuestCarry`. */
export function blockGuestCarry(): void {
  blocked = true;
}

export function resetGuestCarry(): void {
  blocked = false;
}

/** The record's text in the present workspace. A guest's copy moves in when the account has none. */
export async function readCarriedKv(
  keyOf: KeyOfBucket,
  merge?: MergeCarried,
): Promise<string | null> {
  return (await readCarried(keyOf, merge)).text;
}

/** As `readCarriedKv`, but tells "there is none" from "the device failed to answer". */
export async function readCarried(keyOf: KeyOfBucket, merge?: MergeCarried): Promise<KvRead> {
  const bucket = workspaceCacheBucket();
  const own = await readOwn(keyOf(bucket), merge);
  const complete = own.failed || (own.text !== null && !merge);
  if (complete || blocked || bucket === GUEST_BUCKET) return own;
  return lines(keyOf(bucket), () => carry(keyOf, bucket, merge));
}

async function readOwn(key: string, merge?: MergeCarried): Promise<KvRead> {
  const own = await readKv(key);
  return own.text === null ? own : { failed: false, text: joinBoth(own.text, merge) };
}

async function carry(
  keyOf: KeyOfBucket,
  bucket: WorkspaceBucket,
  merge?: MergeCarried,
  isMine = stillCurrentWorkspace,
): Promise<KvRead> {
  const guest = blocked ? NOTHING : await readKv(keyOf(GUEST_BUCKET));
  const own = await readOwn(keyOf(bucket), merge);
  if (own.failed || (own.text !== null && !merge)) return own;
  // An account's "none" is not sure while the guest's copy can't be read.
  if (guest.text === null) return own.text === null ? guest : own;
  if (!isMine(bucket)) return NOTHING;

  const text = own.text !== null && merge ? merge(own.text, guest.text) : guest.text;
  // The guest's copy is the only one on the device until the account's has landed.
  if (await setKv(keyOf(bucket), text)) await deleteKv(keyOf(GUEST_BUCKET));
  return { failed: false, text };
}

/** Moves a guest's copy into the account that signs out, in case the account has never read the record. */
export function carryBeforeLeaving(
  keyOf: KeyOfBucket,
  bucket: WorkspaceBucket,
  merge?: MergeCarried,
): Promise<KvRead> {
  return lines(keyOf(bucket), () => carry(keyOf, bucket, merge, () => true));
}

interface TakenCarry {
  /** The guest's text that waited to move into the account. */
  waiting: string | null;
  /** Whether the device holds no guest copy any more. */
  gone: boolean;
}

/** For clearing an account's record: takes away the guest's copy too, which would else move in later. */
export async function takeCarriedKv(
  keyOf: KeyOfBucket,
  bucket: WorkspaceBucket,
): Promise<TakenCarry> {
  if (bucket === GUEST_BUCKET || !stillCurrentWorkspace(bucket)) {
    return { waiting: null, gone: true };
  }
  return lines(keyOf(bucket), async () => {
    const { failed, text } = await readKv(keyOf(GUEST_BUCKET));
    if (!failed && text === null) return { waiting: null, gone: true };
    return { waiting: text, gone: await deleteKv(keyOf(GUEST_BUCKET)) };
  });
}
