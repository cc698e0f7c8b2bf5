/*
 * Russian consent prompt, in the formal "вы" form, telling users why the AI service must read
 * their message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Отправить сообщение ИИ?',
  body: 'Вы отключили передачу данных сервису ИИ. Чтобы ответить, ему нужно прочитать ваше сообщение.',
  agree: 'Согласиться и отправить',
};
