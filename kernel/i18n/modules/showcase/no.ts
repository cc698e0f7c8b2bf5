/*
 * Norwegian showcase wording: app names, subject areas, and the evolution group's default inputs
 * and toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * Both imports above are type-only and vanish when compiled, so at run time this object does not
 * pull in the English texts and supplies each value itself.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Ferieplanlegger',
    ledger: 'Smart kassebok',
    todo: 'Oppgaver',
    current: 'Gjeldende app',
  },
  domains: {
    finance: 'Økonomi og budsjett',
    focus: 'Tid og fokus',
    tasks: 'Oppgaver og notater',
    music: 'Musikk og lyd',
    art: 'Inspirasjon og visuell kunst',
    calc: 'Beregning og verktøy',
  },
  evolution: {
    defaultRequirement: 'Forbedre funksjonene og bruken av appen',
    defaultMemoItem: 'Kjøpe ferske matvarer og frukt',
    toastChart: 'Statistikken er oppdatert',
    toastExport: 'Eksporterer CSV-rapport…',
    daysUnit: 'dager',
  },
};
