/*
 * Supplies the Dutch wording for adding features to an app's page and for the widgets they consist
 * of. The ui group covers the result of the change, features the names, and the other groups the
 * buttons, tips and toasts of the widgets. The validation group has only a description; its name
 * is kept in features. The type-only import of the English texts sets the expected nesting without
 * a run-time dependency.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * aiPromptTemplate wraps {appName} in curly single quotes, which do not close the string literal
 * as straight ones would. The marker itself, like {features}, must stay unchanged for whatever
 * code fills it in. Both prefixes end in a space: 'Voorbeeld ' plus '1' reads 'Voorbeeld 1'.
 * charts.days packs seven weekday labels, Monday first, into one comma-separated string, so
 * neither the number of labels nor their order may differ from the other languages.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'De pagina van de app is niet gevonden, er is niets veranderd.',
    diffSummaryNotKept:
      'De nieuwe pagina kon niet op dit apparaat worden bewaard, er is niets veranderd.',
    customTitle: 'Je wens',
    diffSummarySuccess: 'Toegevoegd: {features}',
    copyFailed: 'Kopiëren is niet gelukt',
  },
  features: {
    holiday: 'Aftellen naar feestdagen',
    chart: 'Trendgrafiek',
    export: 'Export en back-up',
    style: 'Moderne look',
    quick: 'Snelle acties',
    ai: 'AI-assistent',
    validation: 'Bescherming tegen dubbel tikken',
    custom: 'Je wens',
  },
  holiday: {
    headerTitle: 'Aftellen naar feestdagen',
    aiBadge: 'Nieuw',
    calcBtn: 'Dagen tellen',
    countdownLabel: 'Nog',
    copyPlanBtn: 'Plan kopiëren',
    askAiBtn: 'Vraag de assistent',
    defaultTip: 'Kies een feestdag en zie hoelang het nog duurt.',
    tipNational: 'Veel vrije dagen: boek trein en hotel op tijd.',
    tipOther: 'Nog tijd genoeg om iets leuks te plannen.',
    toastUpdated: 'Nog ',
    planText:
      'Plan voor de feestdag\n• Twee weken ervoor: tickets en kamer boeken\n• De dag ervoor: inpakken en het weer bekijken\n• Op de dag zelf: vroeg vertrekken',
    toastCopied: 'Plan gekopieerd',
    askPrompt: 'Help me de volgende feestdag te plannen: waarheen, wat boeken en wat meenemen?',
    national: 'Chinese nationale feestdag',
    mid_autumn: 'Midherfstfeest',
    new_year: 'Nieuwjaarsdag',
    spring: 'Chinees Nieuwjaar',
  },
  charts: {
    days: 'Ma,Di,Wo,Do,Vr,Za,Zo',
    title: 'Trend van de week',
    badge: 'Voorbeeld',
    subtitle: 'Vergeleken met vorige week',
    healthLabel: 'voorbeeldcijfers',
  },
  export: {
    title: 'Export en back-up',
    btnText: 'Kopiëren als CSV',
    toastText: 'Gekopieerd. Plak het in een spreadsheet.',
    emptyText: 'Er is nog niets om te exporteren',
  },
  style: { title: 'Moderne look', subtitle: 'Zachtere kaarten en soepelere knoppen', badge: 'Aan' },
  actions: {
    title: 'Snelle acties',
    fillBtn: 'Voorbeeld invullen',
    resetBtn: 'Alle velden wissen',
    fillToast: 'Voorbeeld ingevuld',
    resetToast: 'Velden gewist',
    samplePrefix: 'Voorbeeld ',
  },
  ai: {
    title: 'AI-assistent',
    badge: 'AI',
    desc: 'Vraag om tips, ideeën of uitleg.',
    btnText: 'Vraag de assistent',
    aiPromptTemplate: 'Geef me drie tips om meer uit ‘{appName}’ te halen.',
  },
  validation: { desc: 'Elke knop reageert op één tik tegelijk, zo wordt niets dubbel verstuurd.' },
};
