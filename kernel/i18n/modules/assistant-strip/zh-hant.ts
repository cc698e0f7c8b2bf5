/*
 * Holds the Traditional Chinese strip texts; the prefix's full-width colon needs no space after
 * it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: '找應用程式',
  prompts: [
    '哪個應用程式能幫我分攤帳單？',
    '有什麼應用程式適合安排一週計畫？',
    '推薦幾個學習用的應用程式',
  ],
  searchPrefix: '正在找：',
};
