/*
 * Vietnamese labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * A leading "Đã" marks an action as done, as in "Đã tải lại".
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'Hỏi trợ lý',
  reloadApp: 'Tải lại ứng dụng',
  appReloaded: 'Đã tải lại ứng dụng',
  copyTestUrl: 'Sao chép địa chỉ thử nghiệm',
  testUrlPrefix: 'Địa chỉ thử nghiệm:',
  testUrlCopied: 'Đã sao chép địa chỉ',
  failedToCopy: 'Không thể sao chép',
};
