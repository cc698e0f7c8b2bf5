/*
 * Italian consent wording for app permissions, for link-driven steps and for reminders, tied to
 * the English table through types alone, with no run-time import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Steps are infinitives, so they read as descriptions of an action rather than orders to the user.
 * Apostrophes are the typographic ’, as in un’ora, which does not end the single-quoted string.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” vuole usare il microfono',
  camera: '“{app}” vuole usare la fotocamera',
  location: '“{app}” vuole sapere dove sei',
  clipboard: '“{app}” vuole leggere ciò che hai copiato',
  credits: '“{app}” vuole usare i tuoi crediti',
  onlyOnce: 'Se acconsenti, non ti verrà più chiesto per questa app.',
  allow: 'Consenti',
  deny: 'Non consentire',
  linkTask: 'Lasciare che un link usi “{app}” per te?',
  typeStep: 'Scrivere “{text}”',
  tapStep: 'Toccare “{name}”',
  useStep: 'Usare “{name}”',
  placeStep: 'Toccare un punto della pagina',
  notifications: '“{app}” vuole inviarti promemoria',
  onTime: 'Ricevere i promemoria in orario?',
  onTimeWhy:
    'Altrimenti possono arrivare con un ritardo fino a un’ora. Consentilo nelle impostazioni che si aprono ora.',
};
