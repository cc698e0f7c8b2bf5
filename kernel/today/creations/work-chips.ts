import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { type NoteFilter, todayNoteTag } from '@/kernel/today/note-look';

const FIRST: readonly NoteKind[] = [
  ...(['visual', 'comic', 'music', 'coding', 'video', 'writing', 'analysis'] as const),
];

/** "All", and each kind of which there are works. */
export function buildCreationChips(
  copy: Pick<CopyTree, 'today'>,
  works: readonly Pick<CreationWork, 'kind'>[],
): NoteFilter[] {
  const counts = new Map<NoteKind, number>();
  for (const { kind } of works) counts.set(kind, (counts.get(kind) ?? 0) + 1);
  const kinds = new Set([...FIRST, ...counts.keys()]);
  return [
    { id: 'all', label: copy.today.filterAll, count: works.length },
    ...[...kinds].flatMap((id) => {
      const count = counts.get(id);
      return count ? { id, label: todayNoteTag(copy, id), count } : [];
    }),
  ];
}
