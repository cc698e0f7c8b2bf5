/*
 * French texts of the AI consent question, with a no-break space holding the question mark to its
 * word.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Envoyer à l’IA\u00a0?',
  body: 'Vous avez désactivé le partage avec le service d’IA. Pour répondre, il doit lire votre message.',
  agree: 'Accepter et envoyer',
};
