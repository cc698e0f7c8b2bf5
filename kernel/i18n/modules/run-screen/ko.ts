/*
 * Korean labels and notices for reloading an app and copying its test address.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUN_SCREEN_TEXTS } from './en';

/**
 * Results use the polite -어요 ending; button labels do not.
 */
export const runScreen: TextsOf<typeof RUN_SCREEN_TEXTS> = {
  aiCopilot: '어시스턴트에게 묻기',
  reloadApp: '앱 새로고침',
  appReloaded: '앱을 새로고침했어요',
  copyTestUrl: '테스트 주소 복사',
  testUrlPrefix: '테스트 주소:',
  testUrlCopied: '주소를 복사했어요',
  failedToCopy: '복사하지 못했어요',
};
