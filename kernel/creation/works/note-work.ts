/*
 * Turns a notebook note into a finished work. The kind is settled first, because the title, the
 * media kind and the cover all follow from it. The one media address found in the note then serves
 * as media, image and open address alike.
 */
import { friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { cleanAppNomenclature } from '@/kernel/i18n/microapp-words';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { withoutNone } from '@/kernel/net/fields';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { extractMediaUrlFromNote, wordsOfNote } from './ai-notes';
import type { CreationWork } from './creation-work';
import { resolveWorkCover } from './work-cover';
import { creationKindFromNoteKind, workMediaKind } from './work-kinds';

/**
 * An id counts only as a whole word: "app_ab12" is found in "open app_ab12.", but nothing in
 * "myapp_ab12". With more than 124 characters after the underscore there is no match at all, not a
 * shortened one.
 */
const APP_ID = /\b(?:app|daraz)_\w{1,124}\b/;

/** A work of which the note alone is left. */
export function workOfNote(note: TodayNote, locale: LocaleCode): CreationWork {
  const { id, title, body, createdAt, conversation } = note;
  const prompt = wordsOfNote(note);
  // A note without words of its own borrows its title for the body, while the prompt field stays
  // undefined, so a title is not passed off as a prompt.
  const words = prompt || title;
  // A note kind that no job can have, such as "voice", is replaced by what the text suggests.
  const kind = creationKindFromNoteKind(note.kind) ? note.kind : classifyTaskIntent(body, title);
  const found = extractMediaUrlFromNote(note);
  const url = found && normalizeCreationMediaUrl(found);
  return withoutNone<CreationWork>({
    id,
    title: resolveFriendlyJobTitle({ kind, title, prompt: words }, locale),
    body: cleanAppNomenclature(sanitizeUserFacingText(words) || words),
    kind,
    mediaKind: workMediaKind(kind),
    thumbUrl: resolveWorkCover({ kind, mediaUrl: url }),
    progress: 100,
    status: 'completed',
    statusLabel: friendlyStatusLabel('completed', locale),
    source: 'note',
    createdAt,
    prompt: prompt || undefined,
    mediaUrl: url,
    imageUrl: url,
    openUrl: url,
    appId: APP_ID.exec(body)?.[0],
    noteId: id,
    conversation,
  });
}
