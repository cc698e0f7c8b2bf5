/*
 * Norwegian consent prompt, where AI is written "KI", for sending while sharing is off.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Sende til KI-en?',
  body: 'Du har slått av deling med KI-tjenesten. For å svare må den lese meldingen din.',
  agree: 'Godta og send',
};
