/*
 * Holds the Simplified Chinese strip texts; the full-width colon replaces colon plus space.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: '找应用',
  prompts: ['哪个应用能帮我分摊账单？', '有什么应用适合安排一周计划？', '推荐几个学习用的应用'],
  searchPrefix: '正在找：',
};
