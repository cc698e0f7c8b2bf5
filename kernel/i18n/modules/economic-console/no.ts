/*
 * Supplies the Norwegian wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Category labels are nested one level down under the same keys as in English, so only the text on
 * the right is translated. Both mentions of 26 are literal.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA-økonomikonsoll',
  subtitle: 'Juster REZA-verdier direkte (26 innstillinger)',
  categories: {
    all: 'Alle verdier (26)',
    dev_fee: 'Utvikling og priser',
    creator_share: 'Inntektsdeling',
    cloud_service: 'Skytjenester',
    lifecycle: 'Varighet og utløp',
    vip_privilege: 'VIP-fordeler',
  },
  enterNewValue: 'Skriv en ny verdi…',
  cancel: 'Avbryt',
  save: 'Lagre',
  tune: 'Juster',
  toastInvalidNumber: 'Skriv et gyldig tall',
  toastInvalidJson: 'Ugyldig JSON',
  toastSuccess: 'Verdien er endret og lagret',
  toastFailed: 'Kunne ikke endre',
};
