/*
 * Holds the Vietnamese title, sample questions and search prefix, keeping the space after the
 * colon for the query that follows.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'Tìm ứng dụng',
  prompts: [
    'Ứng dụng nào giúp chia hóa đơn?',
    'Ứng dụng nào giúp tôi lên kế hoạch tuần?',
    'Ứng dụng nào tốt cho việc học?',
  ],
  searchPrefix: 'Đang tìm: ',
};
