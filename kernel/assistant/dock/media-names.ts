/*
 * Works on file names for the dock: it derives a MIME type from the ending, writes a picked file
 * into the draft, and words the message for a picker that did not open. The functions keep no
 * state.
 */
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';

/**
 * The keys are lower case because the lookup lowers the ending first. A Map finds only these
 * entries, not members inherited from an object.
 */
const TYPES = new Map(
  Object.entries({
    jpg: 'image/jpeg',
    jpeg: 'image/jpeg',
    png: 'image/png',
    gif: 'image/gif',
    webp: 'image/webp',
    heic: 'image/heic',
    heif: 'image/heif',
    avif: 'image/avif',
    pdf: 'application/pdf',
    txt: 'text/plain',
    md: 'text/markdown',
    markdown: 'text/markdown',
    csv: 'text/csv',
    json: 'application/json',
    docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
    pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  }),
);

/** Empty when the name does not tell. */
export function mimeForFileName(name: string): string {
  // Only what follows the last dot counts: `archive.tar.gz` gives `gz`, which isn't listed, and
  // `name.` gives no match at all. Both end as an empty string.
  const ending = /\.([^.]+)$/.exec(name)?.[1] ?? '';
  return TYPES.get(ending.trim().toLowerCase()) ?? '';
}

/** The draft with the picked file on a line of its own. */
export function appendDockMediaName(draft: string, name: string, label = ''): string {
  const file = name.trim();
  if (file === '') return draft;
  // Filtering drops an empty label, so the file name stands alone without a separator in front.
  const entry = [label.trim(), file].filter(Boolean).join(' · ');
  const before = draft.trimEnd();
  return before === '' ? entry : `${before}\n${entry}`;
}

/** For a picker that did not open. */
export function dockMediaMissed(locale: LocaleCode, label: string): string {
  return textsIn(locale, ASSISTANT_TEXTS).assistant.dockMediaMissed(label.trim());
}
