/*
 * Supplies the Italian wording for adding features to an app's page and for the widgets those
 * features show. The ui messages say what happened to the page, features lists the names of the
 * additions, and the groups below hold the words inside each widget. Names and widget headings
 * overlap, for example features.export and export.title, and should be changed together. The
 * English texts fix the nesting at compile time only.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * Curly apostrophes, as in dell’app, can stand unescaped in single-quoted strings; a straight one
 * would end the string. {features} and {appName} are plain characters here, so 'Aggiunto:
 * {features}' shows the braces unless other code replaces the marker. toastUpdated needs its colon
 * and final space to read 'Mancano: 12', while countdownLabel has neither. new_year is 1 January
 * and spring is the Chinese New Year, two holidays whose names are easily swapped.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'La pagina dell’app non è stata trovata, quindi non è cambiato nulla.',
    diffSummaryNotKept:
      'Non è stato possibile salvare la nuova pagina su questo dispositivo, quindi non è cambiato nulla.',
    customTitle: 'La tua richiesta',
    diffSummarySuccess: 'Aggiunto: {features}',
    copyFailed: 'Copia non riuscita',
  },
  features: {
    holiday: 'Conto alla rovescia per le feste',
    chart: 'Grafico dell’andamento',
    export: 'Esportazione e backup',
    style: 'Aspetto moderno',
    quick: 'Azioni rapide',
    ai: 'Assistente IA',
    validation: 'Protezione dal doppio tocco',
    custom: 'La tua richiesta',
  },
  holiday: {
    headerTitle: 'Conto alla rovescia per le feste',
    aiBadge: 'Nuovo',
    calcBtn: 'Conta i giorni',
    countdownLabel: 'Mancano',
    copyPlanBtn: 'Copia un piano',
    askAiBtn: 'Chiedi all’assistente',
    defaultTip: 'Scegli una festa per vedere quanto manca.',
    tipNational: 'Tanti giorni liberi: prenota presto treno e hotel.',
    tipOther: 'C’è ancora tempo per organizzare qualcosa di bello.',
    toastUpdated: 'Mancano: ',
    planText:
      'Piano per la festa\n• Due settimane prima: prenotare biglietti e alloggio\n• Il giorno prima: fare la valigia e guardare il meteo\n• Il giorno stesso: partire presto',
    toastCopied: 'Piano copiato',
    askPrompt:
      'Aiutami a organizzare la prossima festa: dove andare, cosa prenotare e cosa portare.',
    national: 'Festa nazionale cinese',
    mid_autumn: 'Festa di metà autunno',
    new_year: 'Capodanno',
    spring: 'Capodanno cinese',
  },
  charts: {
    days: 'Lun,Mar,Mer,Gio,Ven,Sab,Dom',
    title: 'Andamento settimanale',
    badge: 'Esempio',
    subtitle: 'Rispetto alla settimana scorsa',
    healthLabel: 'cifre di esempio',
  },
  export: {
    title: 'Esportazione e backup',
    btnText: 'Copia come CSV',
    toastText: 'Copiato. Incollalo in un foglio di calcolo.',
    emptyText: 'Non c’è ancora nulla da esportare',
  },
  style: {
    title: 'Aspetto moderno',
    subtitle: 'Schede più morbide e pulsanti più fluidi',
    badge: 'Attivo',
  },
  actions: {
    title: 'Azioni rapide',
    fillBtn: 'Inserisci un esempio',
    resetBtn: 'Svuota i campi',
    fillToast: 'Esempio inserito',
    resetToast: 'Campi svuotati',
    samplePrefix: 'Esempio ',
  },
  ai: {
    title: 'Assistente IA',
    badge: 'IA',
    desc: 'Chiedi consigli, idee o una spiegazione.',
    btnText: 'Chiedi all’assistente',
    aiPromptTemplate: 'Dammi tre consigli per sfruttare meglio “{appName}”.',
  },
  validation: {
    desc: 'Ogni pulsante risponde a un tocco alla volta: niente viene inviato due volte.',
  },
};
