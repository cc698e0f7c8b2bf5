/*
 * Korean texts for an app's assistant.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * The fixed word 앱 after {title} takes the particle 을, which would otherwise vary with the title's
 * last sound.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: '이 앱',
  copilotTitle: '어시스턴트',
  optGuide: '어떻게 쓰나요?',
  optAnalyze: '어디에 좋은가요?',
  optRefine: '더 좋게 만들기',
  promptGuide: '{title} 사용법을 알려 줘 (앱 ID: {id}).',
  promptAnalyze: '{title} 앱을 자세히 살펴봐 줘. 어디에 쓸모 있고, 무엇이 부족해?',
  promptRefine: '{title} 앱을 더 좋게 만들고 싶어. 무엇부터 바꾸면 좋을까?',
  refineApp: '앱 개선',
  openAssistant: '이 앱 도움말',
};
