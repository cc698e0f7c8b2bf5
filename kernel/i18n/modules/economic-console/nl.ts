/*
 * Supplies the Dutch wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * "REZA" is hyphenated in the compound "REZA-waarden" but stands apart before the adjective in
 * title. The count 26 is repeated as text in subtitle and categories.all.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA economische console',
  subtitle: 'REZA-waarden direct aanpassen (26 instellingen)',
  categories: {
    all: 'Alle waarden (26)',
    dev_fee: 'Ontwikkeling en prijzen',
    creator_share: 'Omzetverdeling',
    cloud_service: 'Clouddiensten',
    lifecycle: 'Looptijd en verval',
    vip_privilege: 'VIP-voordelen',
  },
  enterNewValue: 'Voer een nieuwe waarde in…',
  cancel: 'Annuleren',
  save: 'Opslaan',
  tune: 'Aanpassen',
  toastInvalidNumber: 'Voer een geldig getal in',
  toastInvalidJson: 'Ongeldige JSON',
  toastSuccess: 'Waarde gewijzigd en opgeslagen',
  toastFailed: 'Wijzigen mislukt',
};
