/*
 * Simplified Chinese consent prompt for sending a message while AI sharing is off.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: '发送给 AI？',
  body: '你已关闭与 AI 服务共享内容。要获得回复，AI 需要读取这条消息。',
  agree: '同意并发送',
};
