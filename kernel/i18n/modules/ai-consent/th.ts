/*
 * Thai consent prompt; its sentences are separated by spaces, as Thai uses no full stop here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'ส่งให้ AI ไหม?',
  body: 'คุณปิดการแชร์กับบริการ AI ไว้ หากต้องการคำตอบ AI ต้องอ่านข้อความของคุณ',
  agree: 'ยอมรับและส่ง',
};
