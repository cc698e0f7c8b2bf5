/*
 * Dutch consent wording: requests by an app, the answers to them, the steps a link may perform and
 * the choice of punctual reminders.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Steps put the verb last, as in ‘{text}’ typen, so the placeholder may come first or in the
 * middle. The curly ‘ ’ differ from the straight quotes that delimit the strings, so they need no
 * escaping.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '‘{app}’ wil de microfoon gebruiken',
  camera: '‘{app}’ wil de camera gebruiken',
  location: '‘{app}’ wil weten waar je bent',
  clipboard: '‘{app}’ wil lezen wat je hebt gekopieerd',
  credits: '‘{app}’ wil je credits gebruiken',
  onlyOnce: 'Als je dit toestaat, wordt het voor deze app niet meer gevraagd.',
  allow: 'Toestaan',
  deny: 'Niet toestaan',
  linkTask: 'Mag een link ‘{app}’ voor je bedienen?',
  typeStep: '‘{text}’ typen',
  tapStep: 'Op ‘{name}’ tikken',
  useStep: '‘{name}’ bedienen',
  placeStep: 'Op een plek op de pagina tikken',
  notifications: '‘{app}’ wil je herinneringen sturen',
  onTime: 'Herinneringen op tijd krijgen?',
  onTimeWhy:
    'Anders kunnen ze tot een uur te laat komen. Sta het toe in de instellingen die nu opengaan.',
};
