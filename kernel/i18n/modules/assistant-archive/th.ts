/*
 * Thai title and archive notice for assistant conversations, typed by the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_ARCHIVE_TEXTS } from './en';

export const assistantArchive: TextsOf<typeof ASSISTANT_ARCHIVE_TEXTS> = {
  defaultTitle: 'การสนทนา AI',
  archivedSnippet: 'เก็บบันทึกการสนทนาแล้ว',
};
