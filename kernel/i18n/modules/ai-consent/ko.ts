/*
 * Korean consent prompt, in the polite -요 style, for sending despite disabled AI sharing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'AI에게 보낼까요?',
  body: 'AI 서비스와의 공유가 꺼져 있어요. 답변하려면 AI가 메시지를 읽어야 해요.',
  agree: '동의하고 보내기',
};
