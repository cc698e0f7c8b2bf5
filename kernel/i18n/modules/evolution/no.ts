/*
 * Supplies the Norwegian wording for adding features to an app's page and for the widgets those
 * features show. Messages about the change itself are in ui, the names of the additions in
 * features, and the widget texts in the groups that follow. The request option is named twice, as
 * ui.customTitle and features.custom, with the same wording. The nesting is checked against the
 * type of the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * Both messages for a failed change state that nothing was altered, so they fit only paths that
 * leave the page as it was. {features} and {appName} are literal markers to be replaced elsewhere.
 * toastUpdated is the start of a sentence, 'Igjen: ' plus a value, and loses its gap if the last
 * space is trimmed. planText relies on \n for its heading and three bullet lines.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'Fant ikke siden til appen, så ingenting ble endret.',
    diffSummaryNotKept: 'Den nye siden kunne ikke lagres på enheten, så ingenting ble endret.',
    customTitle: 'Ønsket ditt',
    diffSummarySuccess: 'Lagt til: {features}',
    copyFailed: 'Kunne ikke kopiere',
  },
  features: {
    holiday: 'Nedtelling til høytider',
    chart: 'Trenddiagram',
    export: 'Eksport og sikkerhetskopi',
    style: 'Moderne utseende',
    quick: 'Hurtighandlinger',
    ai: 'KI-assistent',
    validation: 'Vern mot dobbelttrykk',
    custom: 'Ønsket ditt',
  },
  holiday: {
    headerTitle: 'Nedtelling til høytider',
    aiBadge: 'Nytt',
    calcBtn: 'Tell dagene',
    countdownLabel: 'Igjen',
    copyPlanBtn: 'Kopier en plan',
    askAiBtn: 'Spør assistenten',
    defaultTip: 'Velg en høytid og se hvor lenge det er igjen.',
    tipNational: 'Mange fridager: bestill tog og hotell tidlig.',
    tipOther: 'Det er tid til å planlegge noe hyggelig.',
    toastUpdated: 'Igjen: ',
    planText:
      'Høytidsplan\n• To uker før: bestill billetter og rom\n• Dagen før: pakk og sjekk været\n• På dagen: dra tidlig',
    toastCopied: 'Planen er kopiert',
    askPrompt:
      'Hjelp meg å planlegge neste høytid: hvor skal jeg dra, hva bør jeg bestille og pakke?',
    national: 'Kinas nasjonaldag',
    mid_autumn: 'Midthøstfesten',
    new_year: 'Første nyttårsdag',
    spring: 'Kinesisk nyttår',
  },
  charts: {
    days: 'Man,Tir,Ons,Tor,Fre,Lør,Søn',
    title: 'Ukens trend',
    badge: 'Eksempel',
    subtitle: 'Mot forrige uke',
    healthLabel: 'eksempeltall',
  },
  export: {
    title: 'Eksport og sikkerhetskopi',
    btnText: 'Kopier som CSV',
    toastText: 'Kopiert. Lim det inn i et regneark.',
    emptyText: 'Det er ingenting å eksportere ennå',
  },
  style: { title: 'Moderne utseende', subtitle: 'Mykere kort og smidigere knapper', badge: 'På' },
  actions: {
    title: 'Hurtighandlinger',
    fillBtn: 'Fyll inn et eksempel',
    resetBtn: 'Tøm alle felt',
    fillToast: 'Eksempelet er fylt inn',
    resetToast: 'Feltene er tømt',
    samplePrefix: 'Eksempel ',
  },
  ai: {
    title: 'KI-assistent',
    badge: 'KI',
    desc: 'Be om tips, ideer eller en forklaring.',
    btnText: 'Spør assistenten',
    aiPromptTemplate: 'Gi meg tre tips for å få mer ut av «{appName}».',
  },
  validation: { desc: 'Hver knapp svarer på ett trykk om gangen, så ingenting sendes to ganger.' },
};
