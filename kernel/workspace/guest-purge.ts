import { deleteKv } from '@/kernel/storage/kv-store';
import { GUEST_BUCKET } from './bucket';
import { carryLeftRecords } from './carry-records';
import { blockGuestCarry } from './guest-carry';
import { deleteRecords } from './stored-records';

/** Keys of earlier releases. Some are still read where a record has no newer copy. */
const FORMER_GUEST_KEYS = [
  'orvanta.prompt.guest',
  'orvanta.today.notes',
  'orvanta.engine.notes',
  'orvanta.today.tasks',
  'orvanta.recent.apps.guest',
  'orvanta.satchel.guest',
  'orvanta.asset.book.guest',
  'orvanta.explore.fav.guest',
  'orvanta.create.fav.guest',
  'orvanta.search.fav.guest',
  'orvanta.publish.intent.guest',
  'orvanta.note.auto.save.guest',
  'orvanta.refine.draft.guest',
  'orvanta.today.trail.guest',
  'orvanta.mood.guest',
  'orvanta.search.apps.guest',
  'orvanta.search.recent.guest',
  'orvanta.search.history.guest',
];

/** At sign-out: the next guest starts empty, and nothing left behind moves into a later account. */
export async function purgeAllGuestWorkspaceData(): Promise<void> {
  // Waits only where records are still moving, right after a sign-in. Otherwise everything must be gone at once for the
  // next reader.
  const carrying = carryLeftRecords();
  if (carrying) await carrying;
  blockGuestCarry();
  await Promise.all([
    deleteRecords(GUEST_BUCKET, ({ guest }) => guest !== 'kept'),
    ...FORMER_GUEST_KEYS.map(deleteKv),
  ]);
}
