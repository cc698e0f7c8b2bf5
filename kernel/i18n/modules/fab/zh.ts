/*
 * Simplified Chinese labels and assistant prompts about a single app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Full-width brackets and colon surround {id} in promptGuide, while the braces themselves must
 * stay ASCII.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: '这个应用',
  copilotTitle: '助理',
  optGuide: '怎么用？',
  optAnalyze: '能帮我做什么？',
  optRefine: '让它更好用',
  promptGuide: '教我怎么用{title}（应用 ID：{id}）。',
  promptAnalyze: '仔细看看{title}：它适合做什么，还缺什么？',
  promptRefine: '帮我把{title}做得更好，你会先改哪里？',
  refineApp: '改进应用',
  openAssistant: '获取此应用的帮助',
};
