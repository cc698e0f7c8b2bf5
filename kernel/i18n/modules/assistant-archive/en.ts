/*
 * Defines English fallback-title and archive-notice wording for assistant conversations.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ASSISTANT_ARCHIVE_TEXTS = defineTexts('assistantArchive', {
  defaultTitle: 'AI Conversation',
  archivedSnippet: 'Conversation archived',
});
