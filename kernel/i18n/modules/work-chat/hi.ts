/*
 * Hindi prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The postposition का follows the closing quote, so the title itself is never altered.
  summarizeWorkPrompt: (title) => `रचना “${title}” का सार बताएँ और गहराई से विश्लेषण करें`,
  analyzeContentPrompt: 'इस रचना की सामग्री का विश्लेषण करें',
  defaultTitle: 'मौजूदा रचना',
  prompts: ['मुख्य बातें और खूबियाँ बताएँ', 'सोच-समझकर समीक्षा लिखें', 'इस विषय पर और विचार सुझाएँ'],
};
