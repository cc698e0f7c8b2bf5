/*
 * Simplified Chinese prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // Curly quotes enclose the title, unlike the Traditional text's corner brackets.
  summarizeWorkPrompt: (title) => `请总结并深入分析作品“${title}”`,
  analyzeContentPrompt: '分析这份创作内容',
  defaultTitle: '当前作品',
  prompts: ['总结核心观点和亮点', '写一篇有见地的评论', '围绕这个主题延伸创意'],
};
