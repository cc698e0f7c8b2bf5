import { createDraftCell, type DraftCell } from '@/kernel/session/draft-cell';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { createOnce } from '@/kernel/signals/single-flight';

const drafts = new Map<string, DraftCell<string>>();
/**
 * For each place, the text that another screen has put there last: what the user had written before it, and the two
 * together.
 */
const handed = new Map<string, { own: string; whole: string }>();

const leavings = createBroadcast();

/**
 * Hears that an account goes, just before its drafts do: what is put into a composer now is still that account's, and
 * comes back with it if its sign-in has expired.
 */
export const subscribeDraftsLeave = leavings.subscribe;

// It hears of the change before any draft does, since each begins to follow the account after this.
const follow = createOnce(() =>
  subscribeAccountChange((_session, before) => {
    if (before.kind === 'guest') return;
    leavings.emit();
    handed.clear();
  }),
);

/** What stands in the composer of that place, also after it was closed and opened again. */
export function draftAt(place: string): DraftCell<string> {
  follow();
  const draft = drafts.get(place) ?? createDraftCell('', `assistant ${place}`);
  drafts.set(place, draft);
  return draft;
}

/** Puts a text of another screen there, below what the user has written, and in place of one they left as it came. */
export function handToDraft(place: string, text: string): void {
  const draft = draftAt(place);
  const last = handed.get(place);
  const own = last?.whole === draft.get() ? last.own : draft.get().trimEnd();
  const whole = own ? `${own}\n${text}` : text;
  handed.set(place, { own, whole });
  draft.set(whole);
}
