/*
 * Japanese texts for an app's assistant: option labels and prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Particles follow {title} directly without a space, and prompts use casual request forms.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'このアプリ',
  copilotTitle: 'アシスタント',
  optGuide: '使い方を知りたい',
  optAnalyze: '何に役立つ？',
  optRefine: 'もっと良くしたい',
  promptGuide: '{title}の使い方を教えて（アプリID：{id}）。',
  promptAnalyze: '{title}を詳しく見て、何に役立つか、何が足りないかを教えて。',
  promptRefine: '{title}をもっと良くしたい。まず何を変えるといい？',
  refineApp: 'アプリを改良',
  openAssistant: 'このアプリについて聞く',
};
