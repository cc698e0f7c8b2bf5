/*
 * Swedish consent wording: an app's requests, the answers, the steps a link may take and the
 * question about timely reminders.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Swedish uses the same mark ” on both sides of a quotation, so the identical opening and closing
 * quotes are intended. Steps are infinitives, as in Skriva and Trycka på.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '”{app}” vill använda mikrofonen',
  camera: '”{app}” vill använda kameran',
  location: '”{app}” vill veta var du är',
  clipboard: '”{app}” vill läsa det du har kopierat',
  credits: '”{app}” vill använda dina krediter',
  onlyOnce: 'Om du tillåter det får du inte frågan igen för den här appen.',
  allow: 'Tillåt',
  deny: 'Tillåt inte',
  linkTask: 'Låta en länk använda ”{app}” åt dig?',
  typeStep: 'Skriva ”{text}”',
  tapStep: 'Trycka på ”{name}”',
  useStep: 'Använda ”{name}”',
  placeStep: 'Trycka på en plats på sidan',
  notifications: '”{app}” vill skicka påminnelser till dig',
  onTime: 'Få påminnelser i tid?',
  onTimeWhy:
    'Annars kan de komma upp till en timme för sent. Tillåt det i inställningarna som öppnas nu.',
};
