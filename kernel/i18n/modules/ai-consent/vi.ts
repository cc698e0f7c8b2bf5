/*
 * Vietnamese consent prompt stating that sharing is off and that a reply requires reading the
 * message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Gửi cho AI?',
  body: 'Bạn đã tắt chia sẻ với dịch vụ AI. Để trả lời, AI cần đọc tin nhắn của bạn.',
  agree: 'Đồng ý và gửi',
};
