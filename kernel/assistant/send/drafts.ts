import { subscribeAccountChange } from '@/kernel/session/session-store';
import { type Cell, createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

const drafts = new Map<string, Cell<string>>();

const follow = createOnce(() =>
  subscribeAccountChange((_session, before) => {
    // Who signs in halfway through a message goes on writing.
    if (before.kind === 'guest') return;
    for (const draft of drafts.values()) draft.reset();
  }),
);

/** What stands in the composer of that place, also after it was closed and opened again. */
export function draftAt(place: string): Cell<string> {
  follow();
  const draft = drafts.get(place) ?? createCell('');
  drafts.set(place, draft);
  return draft;
}
