/*
 * Arabic texts of the question asked before a message goes to the AI while sharing is off.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'الإرسال إلى الذكاء الاصطناعي؟',
  body: 'لقد أوقفت المشاركة مع خدمة الذكاء الاصطناعي. لكي تجيب، عليها أن تقرأ رسالتك.',
  agree: 'موافقة وإرسال',
};
