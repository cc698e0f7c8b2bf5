/*
 * Supplies the Swedish wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * "Ändrat och sparat" agrees with the neuter "Värdet". The count 26 is part of the text in
 * subtitle and categories.all, so both need editing when it changes.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA-ekonomikonsol',
  subtitle: 'Justera REZA-värden direkt (26 reglage)',
  categories: {
    all: 'Alla värden (26)',
    dev_fee: 'Utveckling och priser',
    creator_share: 'Intäktsdelning',
    cloud_service: 'Molntjänster',
    lifecycle: 'Livslängd och utgång',
    vip_privilege: 'VIP-förmåner',
  },
  enterNewValue: 'Skriv ett nytt värde…',
  cancel: 'Avbryt',
  save: 'Spara',
  tune: 'Justera',
  toastInvalidNumber: 'Skriv ett giltigt tal',
  toastInvalidJson: 'Ogiltig JSON',
  toastSuccess: 'Värdet ändrat och sparat',
  toastFailed: 'Det gick inte att ändra',
};
