import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';

const CREATION_KINDS: Partial<Record<NoteKind, CreationKind>> = {
  music: 'music',
  comic: 'manga',
  video: 'video',
  coding: 'code',
  writing: 'text',
  analysis: 'analysis',
};

/** What a job most likely makes, of which only words are known. */
export function seedKindFromCopy(title: string, body: string): CreationKind {
  return CREATION_KINDS[classifyTaskIntent(body, title)] ?? 'visual';
}
