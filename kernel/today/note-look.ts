import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import { NOTE_KINDS, type NoteKind } from '@/kernel/bff/workspace/note-kinds';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { asOneOf } from '@/kernel/net/values';
import { classifyTaskIntent } from './notebook/kinds/note-kind';

type Texts = Pick<TextsOf<typeof TODAY_TEXTS>, 'today'>;
type TextKey = keyof TextsOf<typeof TODAY_TEXTS>['today'];

interface KindLook {
  tag: TextKey;
  accent: string;
  /** On what opens a finished work of this kind. */
  preview: TextKey;
}

/** In the order of the filters. */
const LOOKS: Readonly<Record<NoteKind, KindLook>> = {
  music: { tag: 'tagMusic', accent: '#B099FF', preview: 'previewAudio' },
  video: { tag: 'tagVideo', accent: '#FF75C3', preview: 'previewVideo' },
  writing: { tag: 'tagWriting', accent: '#60A5FA', preview: 'previewText' },
  comic: { tag: 'tagComic', accent: '#FB923C', preview: 'previewComic' },
  visual: { tag: 'tagVisual', accent: '#E879F9', preview: 'previewVisual' },
  coding: { tag: 'tagCoding', accent: '#49DE80', preview: 'previewApp' },
  analysis: { tag: 'tagAnalysis', accent: '#FBBF24', preview: 'previewReport' },
  ideas: { tag: 'filterIdeas', accent: '#A78BFA', preview: 'previewCreation' },
  tasks: { tag: 'tabTasks', accent: '#F59E0B', preview: 'previewCreation' },
  reads: { tag: 'filterReads', accent: '#38BDF8', preview: 'previewCreation' },
  voice: { tag: 'filterVoice', accent: '#34D399', preview: 'previewCreation' },
};
const FILTER_KINDS = Object.keys(LOOKS) as NoteKind[];

export type NoteFilterId = NoteKind | 'all';

/** A chip over a list of notes. */
export interface NoteFilter {
  id: NoteFilterId;
  label: string;
  count: number;
}

interface Noted {
  kind: NoteKind;
  title: string;
  body: string;
}

type Kind = string | null | undefined;

export function todayNoteTag({ today }: Texts, kind: Kind, body = '', title = ''): string {
  return today[lookOf(kind, body, title).tag];
}

export function todayNoteAccent(kind: Kind, body = '', title = ''): string {
  return lookOf(kind, body, title).accent;
}

export function creationPreviewLabel({ today }: Texts, kind: Kind, status: string): string {
  if (isJobInFlight({ status })) return today.previewProgress;
  if (isJobLost({ status })) return today.previewRetry;
  return today[LOOKS[asKind(kind)].preview];
}

export function todayFilters(texts: Texts, notes: readonly Noted[]): NoteFilter[] {
  return kindChips(texts, notes.map(kindOfNote), FILTER_KINDS);
}

/** "All", and each kind that occurs: those that the order doesn't name come last. */
export function kindChips(
  { today }: Texts,
  kinds: readonly NoteKind[],
  order: readonly NoteKind[],
): NoteFilter[] {
  const counts = new Map(order.map((id) => [id, 0]));
  for (const kind of kinds) counts.set(kind, (counts.get(kind) ?? 0) + 1);
  const chips = [...counts].map(([id, count]) => ({ id, label: today[LOOKS[id].tag], count }));
  return [
    { id: 'all', label: today.filterAll, count: kinds.length },
    ...chips.filter(({ count }) => count > 0),
  ];
}

export function filterTodayNotes<Note extends Noted>(
  notes: readonly Note[],
  id: NoteFilterId,
): readonly Note[] {
  return id === 'all' ? notes : notes.filter((note) => kindOfNote(note) === id);
}

/** What a note becomes that is written while the filter is on. */
export function todayNoteKind(id: NoteFilterId): NoteKind {
  return id === 'all' ? 'ideas' : id;
}

const classified = new WeakMap<Noted, NoteKind>();

/** Remembers the kind of each note: a search counts them again with every letter. */
function kindOfNote(note: Noted): NoteKind {
  const known = classified.get(note);
  if (known) return known;
  const kind = shownNoteKind(note.kind, note.body, note.title);
  classified.set(note, kind);
  return kind;
}

function lookOf(kind: Kind, body: string, title: string): KindLook {
  return LOOKS[shownNoteKind(kind, body, title)];
}

/** The kind that a note is listed under. For an idea it follows from the note's words. */
export function shownNoteKind(kind: Kind, body: string, title: string): NoteKind {
  return kind && kind !== 'ideas' ? asKind(kind) : classifyTaskIntent(body, title);
}

function asKind(kind: Kind): NoteKind {
  return asOneOf(kind, NOTE_KINDS) ?? 'ideas';
}
