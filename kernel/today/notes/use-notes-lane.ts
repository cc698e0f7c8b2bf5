import { useState } from 'react';
import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { useValue } from '@/kernel/signals/use-value';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import {
  appendTodayNote,
  deleteTodayNote,
  flushPendingDraftNotes,
  todayNoteId,
  updateTodayNote,
} from '@/kernel/today/notebook/notes/note-store';
import { isSampleNote, sampleNotes } from '@/kernel/today/showcase-rows';
import type { SurfaceKind } from '@/kernel/today/surface/surface-kind';
import { useSteadyRows } from '@/kernel/today/surface/use-steady-rows';
import { useTodaySurface } from '@/kernel/today/surface/use-today-surface';
import { fetchTodayNotes } from '@/kernel/today/today-probes';
import { hiddenSamples, hideSample } from './hidden-samples';

export interface NotePatch {
  title: string;
  body: string;
  kind?: NoteKind;
  tag?: string;
}

const NONE: readonly TodayNote[] = [];

/** The notes as they are listed, a guest's samples behind them, and what can be done with them. */
export function useTodayNotesLane() {
  const copy = useTexts(TODAY_TEXTS);
  const isGuest = useSession().kind === 'guest';
  const account = useSessionIdentityKey();
  const surface = useTodaySurface(fetchTodayNotes, account);
  const stored = useValue(todayNotes);
  const hidden = useValue(hiddenSamples);
  // The workspace may give a note of the account such an id.
  const isSample = (id: string) => isGuest && isSampleNote(id);
  const [refreshes, setRefreshes] = useState(0);
  const turn = [account, refreshes, useIsInFront()].join('|');
  const own = useSteadyRows(stored ?? NONE, turn, todayNoteId);
  const samples =
    isGuest && stored && hidden ? sampleNotes(copy).filter(({ id }) => !hidden.includes(id)) : NONE;
  const kind: SurfaceKind = stored ? surface.kind : 'loading';

  return {
    notes: [...own, ...samples],
    /** Without the samples. */
    count: own.length,
    kind,

    /** False when the workspace could not be asked. */
    async reread(): Promise<boolean> {
      await flushPendingDraftNotes();
      const isReached = await surface.reread();
      setRefreshes((count) => count + 1);
      return isReached || isGuest;
    },

    /** False when it is still there. */
    remove: (id: string): Promise<boolean> => (isSample(id) ? hideSample(id) : deleteTodayNote(id)),

    /** A sample becomes a note of the user's own. False when nothing was kept. `seen` is as it was when they began. */
    async update(seen: TodayNote, patch: NotePatch): Promise<boolean> {
      if (!isSample(seen.id)) return (await updateTodayNote(seen.id, patch, seen)) !== null;
      const note = await appendTodayNote(patch);
      if (note) void hideSample(seen.id);
      return note !== null;
    },
  };
}
