/*
 * Translates between the kinds of jobs, the kinds of notes, the studio categories and the media
 * kinds. Lookups by job kind go through one guarded helper, since they accept plain strings;
 * lookups by note kind read partial tables and fall back.
 */
import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import type { WorkMediaKind } from './creation-work';

/** What each kind of job is called among the notes, and in the studio that made it. */
const KINDS: Readonly<Record<CreationKind, readonly [NoteKind, CreateCategory]>> = {
  music: ['music', 'music'],
  podcast: ['music', 'music'],
  video: ['video', 'video'],
  visual: ['visual', 'visual'],
  manga: ['comic', 'manga'],
  text: ['writing', 'assistant'],
  code: ['coding', 'coding'],
  analysis: ['analysis', 'notes'],
};

/**
 * The way back loses something: "podcast" becomes the note kind "music", and that returns as
 * "music".
 */
const JOB_KINDS: { readonly [kind in NoteKind]?: CreationKind } = {
  music: 'music',
  video: 'video',
  visual: 'visual',
  comic: 'manga',
  writing: 'text',
  coding: 'code',
  analysis: 'analysis',
};

/**
 * What is left out counts as a picture, for example "visual" and "comic", but also "ideas".
 */
const MEDIA: { readonly [kind in NoteKind]?: WorkMediaKind } = {
  music: 'audio',
  voice: 'audio',
  video: 'video',
  writing: 'text',
  coding: 'text',
  analysis: 'text',
  reads: 'text',
};

/**
 * Null, empty and unknown kinds all end up as "ideas".
 */
export function noteKindFromCreationKind(kind: string | null | undefined): NoteKind {
  return kindsOf(kind)?.[0] ?? 'ideas';
}

export function creationKindFromNoteKind(kind: NoteKind): CreationKind | null {
  return JOB_KINDS[kind] ?? null;
}

/** Where in the studio another one of its kind is made. */
export function createCategoryFromCreationKind(
  kind: string | null | undefined,
): CreateCategory | null {
  return kindsOf(kind)?.[1] ?? null;
}

export function workMediaKind(kind: NoteKind): WorkMediaKind {
  return MEDIA[kind] ?? 'image';
}

/**
 * The own-key check keeps out names that objects inherit, such as "toString", which a plain lookup
 * would find.
 */
function kindsOf(kind: string | null | undefined) {
  return kind && Object.hasOwn(KINDS, kind) ? KINDS[kind as CreationKind] : null;
}
