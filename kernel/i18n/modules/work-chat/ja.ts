/*
 * Japanese prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The particle を follows the closing bracket, leaving the title untouched.
  summarizeWorkPrompt: (title) => `作品「${title}」を要約し、詳しく分析してください`,
  analyzeContentPrompt: 'この作品の内容を分析して',
  defaultTitle: '現在の作品',
  prompts: [
    '要点と見どころをまとめて',
    '読みごたえのある感想を書いて',
    'このテーマからアイデアを広げて',
  ],
};
