/*
 * Vietnamese labels and assistant prompts about a single app, with the keys of the English set.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Placeholder names are not words to translate: promptGuide needs both {title} and {id}, the other
 * two prompts just {title}.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'ứng dụng này',
  copilotTitle: 'Trợ lý',
  optGuide: 'Dùng thế nào?',
  optAnalyze: 'Có ích cho việc gì?',
  optRefine: 'Làm cho tốt hơn',
  promptGuide: 'Chỉ tôi cách dùng {title} (ID ứng dụng: {id}).',
  promptAnalyze: 'Hãy xem kỹ {title}: có ích cho việc gì và còn thiếu gì?',
  promptRefine: 'Giúp tôi làm cho {title} tốt hơn. Bạn sẽ thay đổi điều gì trước?',
  refineApp: 'Cải thiện ứng dụng',
  openAssistant: 'Trợ giúp về ứng dụng này',
};
