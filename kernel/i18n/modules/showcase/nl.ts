/*
 * Dutch showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * Values need not mirror the English word for word ("Takenlijst" is a task list, not a manager),
 * but the keys must. daysUnit is the plural noun alone.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Vakantieplanner',
    ledger: 'Slim kasboek',
    todo: 'Takenlijst',
    current: 'Huidige app',
  },
  domains: {
    finance: 'Geldzaken en budget',
    focus: 'Tijd en focus',
    tasks: 'Taken en notities',
    music: 'Muziek en geluid',
    art: 'Inspiratie en beeldende kunst',
    calc: 'Rekenen en gereedschap',
  },
  evolution: {
    defaultRequirement: 'Functies en gebruiksgemak van de app verbeteren',
    defaultMemoItem: 'Verse boodschappen en fruit kopen',
    toastChart: 'Statistieken bijgewerkt',
    toastExport: 'CSV-rapport wordt geëxporteerd…',
    daysUnit: 'dagen',
  },
};
