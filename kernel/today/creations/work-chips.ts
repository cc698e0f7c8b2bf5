/*
 * Counts works by kind for the filter chips; the fixed list sets the order of the kinds it names,
 * and a kind outside it comes after them.
 */
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { kindChips, type NoteFilter } from '@/kernel/today/note-look';

export function buildCreationChips(
  copy: Pick<TextsOf<typeof TODAY_TEXTS>, 'today'>,
  works: readonly Pick<CreationWork, 'kind'>[],
): NoteFilter[] {
  return kindChips(
    copy,
    works.map(({ kind }) => kind),
    ['visual', 'comic', 'music', 'coding', 'video', 'writing', 'analysis'],
  );
}
