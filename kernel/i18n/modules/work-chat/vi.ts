/*
 * Vietnamese prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The title comes last, so a long one does not split the instruction in two.
  summarizeWorkPrompt: (title) => `Hãy tóm tắt và phân tích sâu tác phẩm “${title}”`,
  analyzeContentPrompt: 'Phân tích nội dung tác phẩm này',
  defaultTitle: 'Tác phẩm hiện tại',
  prompts: [
    'Tóm tắt ý chính và điểm nổi bật',
    'Viết một bài nhận xét sâu sắc',
    'Mở rộng ý tưởng từ chủ đề này',
  ],
};
