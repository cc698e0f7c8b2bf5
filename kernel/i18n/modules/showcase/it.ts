/*
 * Italian showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * "dell’app" uses the typographic apostrophe, which can sit in a single-quoted string without
 * escaping. toastExport says "in corso" because the export is still running, while toastChart
 * reports a completed update.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Agenda delle vacanze',
    ledger: 'Libro dei conti',
    todo: 'Gestione attività',
    current: 'App attuale',
  },
  domains: {
    finance: 'Finanze e budget',
    focus: 'Gestione del tempo e concentrazione',
    tasks: 'Attività e note',
    music: 'Musica e suoni',
    art: 'Ispirazione e arti visive',
    calc: 'Calcolo e strumenti scientifici',
  },
  evolution: {
    defaultRequirement: 'Migliorare funzioni e usabilità dell’app',
    defaultMemoItem: 'Comprare alimenti freschi e frutta',
    toastChart: 'Pannello delle statistiche aggiornato',
    toastExport: 'Esportazione del report CSV in corso…',
    daysUnit: 'giorni',
  },
};
