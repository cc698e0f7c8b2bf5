import type { CreationWork } from '@/kernel/creation/works/creation-work';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { kindChips, type NoteFilter } from '@/kernel/today/note-look';

export function buildCreationChips(
  copy: Pick<CopyTree, 'today'>,
  works: readonly Pick<CreationWork, 'kind'>[],
): NoteFilter[] {
  return kindChips(
    copy,
    works.map(({ kind }) => kind),
    ['visual', 'comic', 'music', 'coding', 'video', 'writing', 'analysis'],
  );
}
