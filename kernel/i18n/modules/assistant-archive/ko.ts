/*
 * Korean title and archive notice for assistant conversations, typed by the English.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_ARCHIVE_TEXTS } from './en';

export const assistantArchive: TextsOf<typeof ASSISTANT_ARCHIVE_TEXTS> = {
  defaultTitle: 'AI 대화 세션',
  archivedSnippet: '대화가 보관되었습니다',
};
