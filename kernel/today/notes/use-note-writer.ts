import { useState } from 'react';
import { cutText } from '@/kernel/i18n/cut-text';
import { useTexts } from '@/kernel/i18n/use-texts';
import { createDraftCell } from '@/kernel/session/draft-cell';
import { useValue } from '@/kernel/signals/use-value';
import { type NoteFilterId, shownNoteKind, todayNoteKind } from '@/kernel/today/note-look';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import { TITLE_MAX, type TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';
import { todayWriteReceipt } from '@/kernel/today/write-receipt';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import type { NotePatch } from './use-notes-lane';

interface NoteDraft {
  title: string;
  body: string;
  tag: string;
}

/** The note that is changed, and the filter that was chosen before. */
interface Editing {
  id: string;
  filter: NoteFilterId;
  draft: NoteDraft;
}

interface WriterState {
  isOpen: boolean;
  /** Null while a new note is written. */
  editing: Editing | null;
}

interface NoteWriterOptions {
  filter: NoteFilterId;
  setFilter: (filter: NoteFilterId) => void;
  update: (id: string, patch: NotePatch) => Promise<boolean>;
  files: { take(): readonly string[]; putBack(refs: readonly string[]): void };
}

const AT_REST: WriterState = { isOpen: false, editing: null };

/** The new note, which waits behind one that is changed. */
const newNote = createDraftCell<NoteDraft>({ title: '', body: '', tag: '' });

/** What is being written: a new note, or an old one anew. */
export function useNoteWriter({ filter, setFilter, update, files }: NoteWriterOptions) {
  const { today } = useTexts();
  const newDraft = useValue(newNote);
  const [{ isOpen, editing }, setState] = useState(AT_REST);
  const draft = editing?.draft ?? newDraft;

  function rest(): void {
    setState(AT_REST);
    if (editing) setFilter(editing.filter);
  }

  async function writeNote(titleText: string, bodyText: string): Promise<void> {
    const body = bodyText.trim() || titleText.trim();
    if (body === '') return;
    const title = titleText.trim() || cutText(body, TITLE_MAX).trim();
    const kind = filter === 'all' ? classifyTaskIntent(body, title) : todayNoteKind(filter);
    const tag = draft.tag.trim();
    const typed = { ...draft, title: titleText, body: bodyText };
    const note = { title, body, kind, ...(tag && { tag }) };
    rest();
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
    if (await update(edit.id, note)) return showToast(today.noteUpdated);
    showToast(today.toastWroteMissed, { type: 'error' });
    // Not over what is being written by then.
    setState((now) => (now.isOpen ? now : { isOpen: true, editing: edit }));
  }

  return {
    draft,
    newDraft,
    isOpen,
    isEditing: editing !== null,
    writeNote,

    change(part: Partial<NoteDraft>): void {
      if (editing) setState((now) => ({ ...now, editing: withPart(now.editing, part) }));
      else newNote.set({ ...newNote.get(), ...part });
    },

    compose: () => setState((now) => ({ ...now, isOpen: true })),

    edit({ id, title, body, tag = '', kind }: TodayNote): void {
      setState({ isOpen: true, editing: { id, filter, draft: { title, body, tag } } });
      setFilter(shownNoteKind(kind, body, title));
    },

    /** What was written of a new note stays. */
    close: rest,
  };
}

function withPart(editing: Editing | null, part: Partial<NoteDraft>): Editing | null {
  return editing && { ...editing, draft: { ...editing.draft, ...part } };
}

/** What comes back takes no place of what has been typed since. */
function beside(newer: NoteDraft, typed: NoteDraft): NoteDraft {
  return {
    title: newer.title.trim() ? newer.title : typed.title,
    body: newer.body.trim() ? newer.body : typed.body,
    tag: newer.tag || typed.tag,
  };
}
