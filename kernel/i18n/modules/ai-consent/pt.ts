/*
 * Brazilian Portuguese consent prompt; "agree" labels a single action that both accepts and sends
 * the message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Enviar para a IA?',
  body: 'Você desativou o compartilhamento com o serviço de IA. Para responder, ele precisa ler sua mensagem.',
  agree: 'Concordar e enviar',
};
