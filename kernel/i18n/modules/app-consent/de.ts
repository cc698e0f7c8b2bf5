/*
 * Holds the German wording for permission requests, their answers, and the steps a link may carry
 * out in an app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Braced tokens are placeholders and keep their English spelling; with "Notizen" for {app}, camera
 * reads „Notizen“ möchte die Kamera benutzen. The German quotation marks belong to the text, so an
 * inserted name should not bring its own.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '„{app}“ möchte das Mikrofon benutzen',
  camera: '„{app}“ möchte die Kamera benutzen',
  location: '„{app}“ möchte deinen Standort wissen',
  clipboard: '„{app}“ möchte lesen, was du kopiert hast',
  credits: '„{app}“ möchte deine Credits benutzen',
  onlyOnce: 'Erlaubst du es, wirst du für diese App nicht mehr gefragt.',
  allow: 'Erlauben',
  deny: 'Nicht erlauben',
  linkTask: 'Darf ein Link „{app}“ für dich bedienen?',
  typeStep: '„{text}“ eingeben',
  tapStep: 'Auf „{name}“ tippen',
  useStep: '„{name}“ bedienen',
  placeStep: 'Auf eine Stelle der Seite tippen',
  notifications: '„{app}“ möchte dir Erinnerungen schicken',
  onTime: 'Erinnerungen pünktlich bekommen?',
  onTimeWhy:
    'Sonst kommen sie bis zu einer Stunde zu spät. Erlaube es in den Einstellungen, die sich gleich öffnen.',
};
