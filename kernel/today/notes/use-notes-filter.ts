/*
 * Narrows the notes in two steps: first by the search text, then by kind. The chips are built from
 * the search hits, not from all notes, so they follow each change of the query. The picked kind
 * stays in state while the shown one is worked out anew on each render.
 */
import { useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { todayNotesSearchLane } from '@/kernel/surfaces/search/lanes';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { filterTodayNotes, type NoteFilterId, todayFilters } from '@/kernel/today/note-look';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';

/**
 * A single note turns the search off, unless a needle is set: a list that shrinks from 2 to 1
 * during a search keeps it on.
 */
const LEAST_TO_SEARCH = 2;

/** Which notes the user wants to see. */
export function useTodayNotesFilter(notes: readonly TodayNote[]) {
  const copy = useTexts(TODAY_TEXTS);
  const account = useSessionIdentityKey();
  const [query, setQuery] = useState('');
  const [filter, setFilter] = useState<NoteFilterId>('all');

  const needle = searchNeedle(query);
  const found = needle ? notes.filter((note) => matchesNotesSearch(note, needle)) : notes;
  const chips = todayFilters(copy, found);
  // A kind without notes shows all; the choice holds again once there is one.
  const chosen: NoteFilterId = chips.find(({ id }) => id === filter)?.id ?? 'all';

  return {
    query,
    setQuery,
    filter: chosen,
    setFilter,
    chips,
    visible: filterTodayNotes(found, chosen),
    searchOn: notes.length >= LEAST_TO_SEARCH || needle !== '',
    // Asks all the notes, whatever query or kind is set.
    hasHits: (term: string) => notes.some((note) => matchesNotesSearch(note, term)),
    noteSearchHit: useSearchHit(todayNotesSearchLane, query),
    /** Names what is listed. */
    listKey: [chosen, needle, account].join('|'),
  };
}

function matchesNotesSearch({ title, body, tag = '' }: TodayNote, term: string): boolean {
  return matchesWords(term, title, body, tag);
}
