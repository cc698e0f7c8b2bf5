/*
 * Makes the short texts that a list needs out of a stored draft: a title, a one-line preview and a
 * line with category and date. The draft itself is not changed.
 */
import type { CreationDraft } from '@/kernel/bff/creation/draft-record';
import { createCategories } from '@/kernel/creation/categories';
import { createDraftCopy } from '@/kernel/creation/replace-draft';
import { cutText } from '@/kernel/i18n/cut-text';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsIn } from '@/kernel/i18n/texts';

/** A draft as the list shows it. */
export interface CreateDraftItem {
  id: string;
  title: string;
  /** The beginning of the text, in one line. */
  body: string;
  /** Its category, and when it was changed. */
  meta: string;
}

const LONGEST_PREVIEW = 120;

export function draftRow(draft: CreationDraft, locale: string): CreateDraftItem {
  const { draftId, title, category, updatedAt } = draft;
  // Line breaks and runs of spaces shrink to one space before measuring, so they don't use up the
  // 120.
  const words = draft.body.replace(/\s+/g, ' ').trim();
  const isLong = words.length > LONGEST_PREVIEW;
  const body = isLong ? `${cutText(words, LONGEST_PREVIEW).trimEnd()}…` : words;
  const meta = [categoryLabel(category, locale), dateOf(updatedAt)].filter(Boolean).join(' · ');
  // With `||` an empty title falls through to the preview. Title and body are then equal, by which
  // the row knows not to show both.
  return { id: draftId, title: title || body || createDraftCopy(locale).untitled, body, meta };
}

function categoryLabel(category: string | undefined, locale: string): string | undefined {
  // " Music " is looked up as "music". A category without an entry is shown as it came.
  const id = category?.trim().toLowerCase();
  return (
    createCategories(textsIn(locale, CREATION_TEXTS)).find((entry) => entry.id === id)?.label ??
    category
  );
}

/** As the server wrote it: "03-05 14:07". */
function dateOf(time = ''): string {
  // "2031-03-05T14:07:09Z" gives "03-05" and "14:07", with no shift to the local time zone. Any
  // other form gives an empty string.
  const [, day, minute] = /^\d{4}-(\d\d-\d\d)T(\d\d:\d\d)/.exec(time.trim()) ?? [];
  return day ? `${day} ${minute}` : '';
}
