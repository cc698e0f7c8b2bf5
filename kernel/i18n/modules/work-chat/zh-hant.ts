/*
 * Traditional Chinese prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // Corner brackets enclose the title: Luna gives 「Luna」.
  summarizeWorkPrompt: (title) => `請總結並深入分析作品「${title}」`,
  analyzeContentPrompt: '分析這份創作內容',
  defaultTitle: '目前作品',
  prompts: ['總結核心觀點和亮點', '寫一篇有見地的評論', '圍繞這個主題延伸創意'],
};
