/*
 * Supplies the German wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Compounds with REZA take a hyphen, as in "REZA-Werte". The figure 26 is typed into subtitle and
 * categories.all, not computed, so both must change together.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA-Wirtschaftskonsole',
  subtitle: 'REZA-Werte in Echtzeit anpassen (26 Regler)',
  categories: {
    all: 'Alle Werte (26)',
    dev_fee: 'Entwicklung & Preise',
    creator_share: 'Umsatzanteile',
    cloud_service: 'Cloud-Dienste',
    lifecycle: 'Laufzeit & Ablauf',
    vip_privilege: 'VIP-Vorteile',
  },
  enterNewValue: 'Neuen Wert eingeben…',
  cancel: 'Abbrechen',
  save: 'Speichern',
  tune: 'Anpassen',
  toastInvalidNumber: 'Gib eine gültige Zahl ein',
  toastInvalidJson: 'Ungültiges JSON',
  toastSuccess: 'Wert geändert und gespeichert',
  toastFailed: 'Ändern fehlgeschlagen',
};
