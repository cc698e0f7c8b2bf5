import { deleteKv, listKv } from '@/kernel/storage/kv-store';
import { deleteSecret, listSecrets } from '@/kernel/storage/secure-text';
import { bucketOfUser, GUEST_BUCKET, type WorkspaceBucket } from './bucket';

interface RecordFate {
  /**
   * What becomes of a guest's copy. "carried": it moves into the account that signs in, where the store's `merge`
   * joins it to what the account has, and what is left of it goes when an account signs out. "purged": it never moves,
   * and goes at the same time. "kept": it stays.
   */
  guest: 'carried' | 'purged' | 'kept';
  /**
   * What becomes of an account's copy once the account is deleted. "shelf": its own store clears it, because the
   * user is told how much was removed.
   */
  deletion: 'purged' | 'shelf';
}

/**
 * Every record kept per workspace, by the beginning of its key. A store can only name a beginning that stands
 * here, so that neither the sign-out nor the deletion of an account forgets one.
 */
export const STORED_RECORDS = {
  alarm_ledger: { guest: 'kept', deletion: 'purged' },
  'orvanta.account.deletion': { guest: 'kept', deletion: 'purged' },
  'orvanta.apps.consents': { guest: 'kept', deletion: 'purged' },
  'orvanta.apps.names': { guest: 'kept', deletion: 'purged' },
  'orvanta.apps.offline_entries': { guest: 'kept', deletion: 'purged' },
  'orvanta.apps.owned_set': { guest: 'kept', deletion: 'purged' },
  'orvanta.apps.unsent': { guest: 'kept', deletion: 'purged' },
  'orvanta.assistant.archived_sessions': { guest: 'carried', deletion: 'purged' },
  'orvanta.assistant.cleared_lines': { guest: 'purged', deletion: 'purged' },
  'orvanta.assistant.extras': { guest: 'carried', deletion: 'purged' },
  'orvanta.blocked.creators': { guest: 'carried', deletion: 'purged' },
  // A guest's ledger of what was spent, with what was asked for. That of an account is found by a walk.
  'orvanta.compute.ledger': { guest: 'purged', deletion: 'purged' },
  'orvanta.create-draft.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.create.history-bucket': { guest: 'carried', deletion: 'purged' },
  'orvanta.create.lane': { guest: 'carried', deletion: 'purged' },
  'orvanta.create.mode': { guest: 'carried', deletion: 'purged' },
  'orvanta.create.prompt': { guest: 'carried', deletion: 'purged' },
  'orvanta.create.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.create.orders': { guest: 'carried', deletion: 'purged' },
  'orvanta.create.work-favs': { guest: 'carried', deletion: 'purged' },
  'orvanta.discover.hides': { guest: 'carried', deletion: 'purged' },
  // A guest's drafts go along by themselves.
  'orvanta.drafts.waiting': { guest: 'purged', deletion: 'purged' },
  'orvanta.explore.channel': { guest: 'carried', deletion: 'purged' },
  'orvanta.explore.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.explore.saved': { guest: 'carried', deletion: 'purged' },
  'orvanta.favorites': { guest: 'carried', deletion: 'purged' },
  'orvanta.favorites.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.feedback.draft': { guest: 'carried', deletion: 'shelf' },
  'orvanta.feedback.receipt': { guest: 'carried', deletion: 'shelf' },
  'orvanta.home.recents': { guest: 'carried', deletion: 'purged' },
  'orvanta.inbox.read': { guest: 'kept', deletion: 'shelf' },
  'orvanta.inbox.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.inbox.tally': { guest: 'kept', deletion: 'purged' },
  'orvanta.market.dev_lab_draft': { guest: 'carried', deletion: 'purged' },
  'orvanta.market.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.market.scope': { guest: 'carried', deletion: 'purged' },
  'orvanta.note_chat.fav_items': { guest: 'carried', deletion: 'purged' },
  'orvanta.note_chat.favorites': { guest: 'carried', deletion: 'purged' },
  'orvanta.note_chat.likes': { guest: 'carried', deletion: 'purged' },
  'orvanta.note_chat.saved': { guest: 'carried', deletion: 'purged' },
  'orvanta.orch.last_workflow': { guest: 'carried', deletion: 'purged' },
  'orvanta.pay.awaited': { guest: 'kept', deletion: 'purged' },
  'orvanta.pay.later': { guest: 'kept', deletion: 'purged' },
  'orvanta.pay.open': { guest: 'kept', deletion: 'purged' },
  'orvanta.pay.order.receipt': { guest: 'kept', deletion: 'shelf' },
  'orvanta.pref.note_chat_auto_save': { guest: 'carried', deletion: 'purged' },
  'orvanta.publish.auto': { guest: 'carried', deletion: 'purged' },
  'orvanta.publish.bucket': { guest: 'carried', deletion: 'purged' },
  'orvanta.publish.queued': { guest: 'carried', deletion: 'purged' },
  'orvanta.publish.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.publish.state': { guest: 'kept', deletion: 'purged' },
  'orvanta.refine.pref': { guest: 'carried', deletion: 'purged' },
  'orvanta.searchHistory': { guest: 'carried', deletion: 'purged' },
  'orvanta.today-notes.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.today-tasks.recent-search': { guest: 'carried', deletion: 'shelf' },
  'orvanta.today.custom_tags': { guest: 'kept', deletion: 'purged' },
  'orvanta.today.deleted_works': { guest: 'kept', deletion: 'purged' },
  'orvanta.today.hidden_samples': { guest: 'purged', deletion: 'purged' },
  'orvanta.today.notes': { guest: 'carried', deletion: 'purged' },
  'orvanta.today.tasks': { guest: 'carried', deletion: 'purged' },
  // Only earlier releases wrote it.
  'orvanta.today.works_snapshot': { guest: 'kept', deletion: 'purged' },
  'orvanta.unanswered': { guest: 'carried', deletion: 'purged' },
  'orvanta.wallet.orders': { guest: 'purged', deletion: 'purged' },
  'orvanta.wonder.follows': { guest: 'carried', deletion: 'shelf' },
  'orvanta.wonder.likes': { guest: 'carried', deletion: 'shelf' },
  'orvanta.wonder.mood': { guest: 'carried', deletion: 'purged' },
  'orvanta.wonder.rail.board': { guest: 'carried', deletion: 'purged' },
  'orvanta.wonder.rail.buzz': { guest: 'carried', deletion: 'purged' },
  'orvanta.wonder.satchel': { guest: 'carried', deletion: 'purged' },
  'orvanta.wonder.segment': { guest: 'carried', deletion: 'purged' },
  'orvanta.workspace.asset-book': { guest: 'purged', deletion: 'purged' },
} as const satisfies Record<string, RecordFate>;

export type RecordPrefix = keyof typeof STORED_RECORDS;

/** The beginning of the keys of copies of apps' pages. They are nobody's record, and their hosts still have them. */
export const PAGE_COPIES = 'microapp_code_cache:';

/** These keys end in the user's id as it is. */
const OF_USERS = ['orvanta.compute.ledger.', 'checkin:record:'];

/** Where the list of what an account has made is kept. */
export function createJobsKey(bucket: WorkspaceBucket): string {
  return `orvanta:create_jobs:snapshot:v2:${bucket}`;
}

export const NOTE_CHAT = 'note_chat_';

/** Where the chat about one note is kept. */
export function noteChatKey(noteId: string, bucket: WorkspaceBucket): string {
  return `${NOTE_CHAT}${noteId}.${bucket}`;
}

/** Where a guest's chats about notes lie. Each function gives the key of one chat in any workspace. */
export async function guestNoteChats(): Promise<((bucket: WorkspaceBucket) => string)[]> {
  const end = `.${GUEST_BUCKET}`;
  return (await listKv())
    .filter((key) => key.startsWith(NOTE_CHAT) && key.endsWith(end))
    .map((key) => (bucket) => `${key.slice(0, -end.length)}.${bucket}`);
}

/** Records whose keys are written another way: only a walk through the stored keys finds them. */
const WALKED_RECORDS: (RecordFate & { owns(key: string, bucket: WorkspaceBucket): boolean })[] = [
  {
    owns: (key, bucket) => key.startsWith(`orvanta.wonder.trail.${bucket}.`),
    guest: 'carried',
    deletion: 'purged',
  },
  {
    // What micro-apps store: "app_<app id>.<bucket>:<the app's own key>".
    owns: (key, bucket) => /^app_[^:]*/.exec(key)?.[0].endsWith(`.${bucket}`) ?? false,
    guest: 'kept',
    deletion: 'purged',
  },
  {
    // What hosted pages keep in a browser.
    owns: (key, bucket) => key.startsWith('page_storage:') && key.endsWith(`:${bucket}`),
    guest: 'kept',
    deletion: 'purged',
  },
  { owns: (key, bucket) => key === createJobsKey(bucket), guest: 'kept', deletion: 'purged' },
  {
    // Needs no `merge`: a guest chats about notes of their own and about samples, which no account sees.
    owns: (key, bucket) => key.startsWith(NOTE_CHAT) && key.endsWith(`.${bucket}`),
    guest: 'carried',
    deletion: 'purged',
  },
  {
    // An account's ledger of what was spent, and the days on which it checked in.
    owns: (key, bucket) =>
      OF_USERS.some(
        (start) => key.startsWith(start) && bucketOfUser(key.slice(start.length)) === bucket,
      ),
    guest: 'kept',
    deletion: 'purged',
  },
];

/** What micro-apps keep in the device's secure store: "sec_<bucket>:<the app>.<its own key>". */
const SECRETS: RecordFate = { guest: 'kept', deletion: 'purged' };

export function recordKey(prefix: RecordPrefix, bucket: WorkspaceBucket): string {
  return `${prefix}.${bucket}`;
}

/** Deletes what the test picks of a workspace's records. A refused removal is tried again by the store. */
export async function deleteRecords(
  bucket: WorkspaceBucket,
  picks: (fate: RecordFate) => boolean,
): Promise<void> {
  const prefixes = Object.keys(STORED_RECORDS) as RecordPrefix[];
  const fixed = prefixes.filter((prefix) => picks(STORED_RECORDS[prefix]));
  // Queued before anything is waited for, so that whoever reads next finds them gone.
  const removals = fixed.map((prefix) => deleteKv(recordKey(prefix, bucket)));
  const walked = WALKED_RECORDS.filter(picks);
  const found = (await listKv()).filter((key) => walked.some(({ owns }) => owns(key, bucket)));
  const secrets = picks(SECRETS) ? await listSecrets() : [];
  const own = secrets.filter((key) => key.startsWith(`sec_${bucket}:`));
  await Promise.all([...removals, ...found.map(deleteKv), ...own.map(deleteSecret)]);
}
