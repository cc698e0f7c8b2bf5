/*
 * Chinese title and archive notice for assistant conversations, typed by the English.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_ARCHIVE_TEXTS } from './en';

export const assistantArchive: TextsOf<typeof ASSISTANT_ARCHIVE_TEXTS> = {
  defaultTitle: 'AI 互动对话',
  archivedSnippet: '对话已归档',
};
