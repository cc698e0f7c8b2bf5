/*
 * Thai labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Only the final "แล้ว" turns the reload label into its finished notice.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: 'ถามผู้ช่วย',
  reloadApp: 'โหลดแอปใหม่',
  appReloaded: 'โหลดแอปใหม่แล้ว',
  copyTestUrl: 'คัดลอกที่อยู่ทดสอบ',
  testUrlPrefix: 'ที่อยู่ทดสอบ:',
  testUrlCopied: 'คัดลอกที่อยู่แล้ว',
  failedToCopy: 'คัดลอกไม่ได้',
};
