/*
 * Defines the English prompts for discussing a work and the shape its translations follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The explicit string type on title is what the translations' unannotated parameters rely on.
 */
export const WORK_CHAT_TEXTS = defineTexts('workChat', {
  summarizeWorkPrompt: (title: string) => `Please summarize and deeply analyze the work "${title}"`,
  analyzeContentPrompt: 'Analyze this creation content',
  defaultTitle: 'Current Work',
  prompts: [
    'Summarize core arguments and highlights',
    'Write a thoughtful review or commentary',
    'Extend creative ideas based on this topic',
  ],
});
