/*
 * Supplies the German wording for adding features to an app's page and for the widgets those
 * features show. The ui group reports the outcome of a change, features names what can be added,
 * and the remaining groups hold the text of the single widgets. The English module is imported as
 * a type only, so it shapes this object at compile time and adds no import at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * {features} and {appName} sit in ordinary quoted strings, so they stay literal until other code
 * replaces them; translate around them and keep the braces. The space that ends toastUpdated and
 * samplePrefix separates them from what follows: 'Noch ' plus '12' reads 'Noch 12', not 'Noch12'.
 * charts.days holds seven labels, Monday first, parted by commas without spaces, so a label must
 * not contain a comma itself.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'Die Seite der App wurde nicht gefunden. Es wurde nichts geändert.',
    diffSummaryNotKept:
      'Die neue Seite ließ sich auf diesem Gerät nicht speichern. Es wurde nichts geändert.',
    customTitle: 'Dein Wunsch',
    diffSummarySuccess: 'Hinzugefügt: {features}',
    copyFailed: 'Kopieren hat nicht geklappt',
  },
  features: {
    holiday: 'Feiertags-Countdown',
    chart: 'Trenddiagramm',
    export: 'Export und Sicherung',
    style: 'Modernes Aussehen',
    quick: 'Schnellaktionen',
    ai: 'KI-Assistent',
    validation: 'Schutz vor Doppeltippen',
    custom: 'Dein Wunsch',
  },
  holiday: {
    headerTitle: 'Feiertags-Countdown',
    aiBadge: 'Neu',
    calcBtn: 'Tage zählen',
    countdownLabel: 'Noch',
    copyPlanBtn: 'Plan kopieren',
    askAiBtn: 'Assistenten fragen',
    defaultTip: 'Wähle einen Feiertag und sieh, wie lange es noch ist.',
    tipNational: 'Viele freie Tage: Buche Bahn und Hotel früh.',
    tipOther: 'Noch Zeit genug, etwas Schönes zu planen.',
    toastUpdated: 'Noch ',
    planText:
      'Feiertagsplan\n• Zwei Wochen vorher: Tickets und Zimmer buchen\n• Am Vortag: packen und das Wetter prüfen\n• Am Tag selbst: früh losfahren',
    toastCopied: 'Plan kopiert',
    askPrompt: 'Hilf mir, den nächsten Feiertag zu planen: wohin, was buchen, was einpacken?',
    national: 'Chinesischer Nationalfeiertag',
    mid_autumn: 'Mondfest',
    new_year: 'Neujahr',
    spring: 'Chinesisches Neujahr',
  },
  charts: {
    days: 'Mo,Di,Mi,Do,Fr,Sa,So',
    title: 'Wochentrend',
    badge: 'Beispiel',
    subtitle: 'Zur Vorwoche',
    healthLabel: 'Beispielwerte',
  },
  export: {
    title: 'Export und Sicherung',
    btnText: 'Als CSV kopieren',
    toastText: 'Kopiert. Füge es in eine Tabelle ein.',
    emptyText: 'Es gibt noch nichts zu exportieren',
  },
  style: { title: 'Modernes Aussehen', subtitle: 'Weichere Karten, sanftere Tasten', badge: 'An' },
  actions: {
    title: 'Schnellaktionen',
    fillBtn: 'Beispiel einfügen',
    resetBtn: 'Alle Felder leeren',
    fillToast: 'Beispiel eingefügt',
    resetToast: 'Felder geleert',
    samplePrefix: 'Beispiel ',
  },
  ai: {
    title: 'KI-Assistent',
    badge: 'KI',
    desc: 'Frag nach Tipps, Ideen oder einer Erklärung.',
    btnText: 'Assistenten fragen',
    aiPromptTemplate: 'Gib mir drei Tipps, wie ich mehr aus „{appName}“ heraushole.',
  },
  validation: { desc: 'Jede Taste reagiert nur einmal, so wird nichts doppelt gesendet.' },
};
