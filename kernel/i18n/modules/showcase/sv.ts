/*
 * Swedish showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * The shape comes from SHOWCASE_TEXTS, so a new English key needs a Swedish value here. daysUnit
 * is the plural "dagar", stored without a number.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Semesterplanerare',
    ledger: 'Smart kassabok',
    todo: 'Uppgifter',
    current: 'Aktuell app',
  },
  domains: {
    finance: 'Ekonomi och budget',
    focus: 'Tid och fokus',
    tasks: 'Uppgifter och anteckningar',
    music: 'Musik och ljud',
    art: 'Inspiration och bildkonst',
    calc: 'Beräkning och verktyg',
  },
  evolution: {
    defaultRequirement: 'Förbättra appens funktioner och användning',
    defaultMemoItem: 'Köpa färska matvaror och frukt',
    toastChart: 'Statistiken har uppdaterats',
    toastExport: 'Exporterar CSV-rapport…',
    daysUnit: 'dagar',
  },
};
