/*
 * German showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * The type is derived from the English texts, so a key changed there has to change here too.
 * daysUnit is the bare plural "Tage", with no number in it.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Urlaubsplaner',
    ledger: 'Haushaltsbuch',
    todo: 'Aufgaben',
    current: 'Aktuelle App',
  },
  domains: {
    finance: 'Finanzen & Budget',
    focus: 'Zeit & Konzentration',
    tasks: 'Aufgaben & Notizen',
    music: 'Musik & Klang',
    art: 'Ideen & Gestaltung',
    calc: 'Rechnen & Werkzeuge',
  },
  evolution: {
    defaultRequirement: 'Funktionen und Bedienung der App verbessern',
    defaultMemoItem: 'Frische Lebensmittel und Obst kaufen',
    toastChart: 'Statistik aktualisiert',
    toastExport: 'CSV-Bericht wird exportiert…',
    daysUnit: 'Tage',
  },
};
