/*
 * Traditional Chinese labels and assistant prompts about a single app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * {title} touches its neighbours without spaces, so a filled-in name reads as part of the
 * sentence.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: '這個應用程式',
  copilotTitle: '助理',
  optGuide: '怎麼用？',
  optAnalyze: '可以幫我做什麼？',
  optRefine: '讓它更好用',
  promptGuide: '教我怎麼用{title}（應用程式 ID：{id}）。',
  promptAnalyze: '仔細看看{title}：它適合做什麼，還缺什麼？',
  promptRefine: '幫我把{title}做得更好，你會先改哪裡？',
  refineApp: '改進應用程式',
  openAssistant: '取得此應用程式的協助',
};
