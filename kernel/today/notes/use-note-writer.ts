import { useState } from 'react';
import { cutText } from '@/kernel/i18n/cut-text';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useDraft } from '@/kernel/nav/use-draft';
import { createDraftCell } from '@/kernel/session/draft-cell';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { type NoteFilterId, shownNoteKind, todayNoteKind } from '@/kernel/today/note-look';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import { TITLE_MAX, type TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';
import { isTitleFromText, titleStill } from '@/kernel/today/notebook/title-to-read';
import { useReopen } from '@/kernel/today/surface/use-reopen';
import { tellTooLong } from '@/kernel/today/too-long';
import { todayWriteReceipt } from '@/kernel/today/write-receipt';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { NotePatch } from './use-notes-lane';

interface NoteDraft {
  title: string;
  body: string;
  tag: string;
}

/** The note that is changed. */
interface Editing {
  /** As it was when somebody began to change it. */
  seen: TodayNote;
  kind: NoteFilterId;
  draft: NoteDraft;
}

interface NoteWriterOptions {
  filter: NoteFilterId;
  setFilter: (filter: NoteFilterId) => void;
  update: (seen: TodayNote, patch: NotePatch) => Promise<boolean>;
  files: { take(): readonly string[]; putBack(refs: readonly string[]): void };
}

/** Null while a new note is written. */
const edited = createDraftCell<Editing | null>(null, 'note edit');

/** The new note, which waits behind one that is changed. */
const newNote = createDraftCell<NoteDraft>({ title: '', body: '', tag: '' }, 'note');

/** Whether its form is open. An expired sign-in closes that. */
const isWritten = createDraftCell(false);

/** What is being written: a new note, or an old one anew. */
export function useNoteWriter({ filter, setFilter, update, files }: NoteWriterOptions) {
  const { today } = useTexts(TODAY_TEXTS);
  const newDraft = useDraft(newNote);
  const editing = useDraft(edited);
  // A cell, not a state: after waiting for the workspace, the code below must read the latest value.
  const [open] = useState(() => createCell(false));
  const isOpen = useValue(open);
  const isWaiting = useValue(isWritten) || editing !== null;
  useReopen(isWaiting && !isOpen, () => open.set(true));
  const draft = editing?.draft ?? newDraft;
  const chosen = editing?.kind ?? filter;

  function change(part: Partial<NoteDraft>): void {
    // Read from the cell, since two fields may change before the next render.
    const now = edited.get();
    if (now) changeEditing({ draft: { ...now.draft, ...part } });
    else newNote.set({ ...newNote.get(), ...part });
  }

  function close(): void {
    open.set(false);
    isWritten.reset();
    edited.reset();
  }

  async function writeNote(titleText: string, bodyText: string): Promise<void> {
    const body = bodyText.trim() || titleText.trim();
    if (body === '') return;
    if (tellTooLong('note', { title: titleText, body: bodyText }, editing?.seen)) {
      // Spoken text can also be shortened there.
      change({ title: titleText, body: bodyText });
      return;
    }
    const title =
      titleText.trim() || titleStill(body, editing?.seen) || cutText(body, TITLE_MAX).trim();
    const kind = chosen === 'all' ? classifyTaskIntent(body, title) : todayNoteKind(chosen);
    const note = { title, body, kind, tag: draft.tag.trim() };
    const typed = { ...draft, title: titleText, body: bodyText };
    close();
    // The note may be gone by now, and nobody asked to have it back.
    if (editing && !isChanged(editing, note)) return;
    if (editing) return saveEdit(note, { ...editing, draft: typed });
    newNote.reset();
    await saveNew(note, typed);
  }

  async function saveNew(note: NotePatch, typed: NoteDraft): Promise<void> {
    const assetRefs = files.take();
    const bucket = workspaceCacheBucket();
    const kept = await appendTodayNote({ ...note, assetRefs });
    const { line, type, landed } = todayWriteReceipt(today, kept?.id);
    showToast(line, { type });
    // It is not for the next user, who may have signed in meanwhile.
    if (landed || !stillSameHand(bucket)) return;
    files.putBack(assetRefs);
    newNote.set(beside(newNote.get(), typed));
  }

  async function saveEdit(note: NotePatch, edit: Editing): Promise<void> {
    const bucket = workspaceCacheBucket();
    if (await update(edit.seen, note)) return showToast(today.noteUpdated);
    showToast(today.toastWroteMissed, { type: 'error' });
    // The text comes back only if nothing else is being written by then, and the user is still the same.
    if (open.get() || !stillSameHand(bucket)) return;
    edited.set(edit);
    open.set(true);
  }

  return {
    draft,
    newDraft,
    isOpen,
    isEditing: editing !== null,
    /** What the note is to be filed under. */
    kind: chosen,
    writeNote,
    change,

    chooseKind(kind: NoteFilterId): void {
      if (editing) changeEditing({ kind });
      else setFilter(kind);
    },

    compose(): void {
      void newNote.resume();
      isWritten.set(true);
      open.set(true);
    },

    edit(seen: TodayNote): void {
      const { body, tag = '' } = seen;
      const title = isTitleFromText(seen) ? '' : seen.title;
      edited.set({ seen, kind: shownKindOf(seen), draft: { title, body, tag } });
      open.set(true);
    },

    /** What was written of a new note stays. */
    close,
  };
}

function shownKindOf({ kind, body, title }: TodayNote): NoteFilterId {
  return shownNoteKind(kind, body, title);
}

function isChanged({ seen, kind }: Editing, { title, body, tag }: NotePatch): boolean {
  const isSame = title === seen.title && body === seen.body && tag === (seen.tag ?? '');
  return !isSame || kind !== shownKindOf(seen);
}

function changeEditing(part: Partial<Editing>): void {
  const editing = edited.get();
  if (editing) edited.set({ ...editing, ...part });
}

/** Puts unsaved words back, but only into fields that are still empty. */
function beside(newer: NoteDraft, typed: NoteDraft): NoteDraft {
  return {
    title: newer.title.trim() ? newer.title : typed.title,
    body: newer.body.trim() ? newer.body : typed.body,
    tag: newer.tag || typed.tag,
  };
}
