/*
 * Norwegian consent wording for what an app wants to use, what a link may do in it and whether
 * reminders should come on time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Names stand in « ». Steps are infinitives such as Skrive and Trykke, while the allow answer is
 * the imperative Tillat; keep the two forms apart when adding strings.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '«{app}» vil bruke mikrofonen',
  camera: '«{app}» vil bruke kameraet',
  location: '«{app}» vil vite hvor du er',
  clipboard: '«{app}» vil lese det du har kopiert',
  credits: '«{app}» vil bruke kredittene dine',
  onlyOnce: 'Hvis du tillater det, blir du ikke spurt igjen for denne appen.',
  allow: 'Tillat',
  deny: 'Ikke tillat',
  linkTask: 'La en lenke bruke «{app}» for deg?',
  typeStep: 'Skrive «{text}»',
  tapStep: 'Trykke på «{name}»',
  useStep: 'Bruke «{name}»',
  placeStep: 'Trykke på et sted på siden',
  notifications: '«{app}» vil sende deg påminnelser',
  onTime: 'Få påminnelser i tide?',
  onTimeWhy:
    'Ellers kan de komme opptil en time for sent. Tillat det i innstillingene som åpnes nå.',
};
