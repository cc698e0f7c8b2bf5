/*
 * Gives the app creation screen its Norwegian texts, from the first idea through the credit cost
 * to the success or failure toast. Values such as a name or a credit amount are left as brace
 * placeholders, whose names must stay untranslated so that they match the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * {cost} carries two different amounts: in createAction it is the price of the app, in
 * hostingCostExtra just the hosting share. That second text is a sentence fragment meant for
 * {extra}, hence the leading comma and the missing full stop. With 20 credits, 50 needed and 10
 * for hosting the toast becomes 'Du har 20 kreditter. Det trengs 50, hvorav 10 for drift.'
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Begynn med en idé',
  selectTemplate: 'Bruk ideen «{name}»',
  nameLabel: 'Navn',
  namePlaceholder: 'Tetimer',
  promptLabel: 'Hva skal den gjøre?',
  promptPlaceholder: 'En timer for hver type te, med en gong til slutt',
  emptyPromptToast: 'Beskriv appen din først',
  promptLoadedToast: 'Beskrivelsen din er klar til å sendes',
  customApp: 'Min app',
  launchingToast: 'Åpner {name}…',
  createAction: 'Lag appen for {cost} kreditter',
  studioAction: 'Åpne i «Opprett»',
  previewAction: 'Forhåndsvis',
  hostingCostExtra: ', hvorav {cost} for drift',
  insufficientCreditsToast: 'Du har {current} kreditter. Det trengs {needed}{extra}.',
  creatingHint: 'Appen din bygges. Det kan ta et minutt. Du kan gå videre, den blir laget likevel.',
  deploySuccessToast: 'Appen din er klar',
  deployFailedToast: 'Appen din kunne ikke lages. En forhåndsvisning åpnes i stedet.',
  templates: {
    focusTimer: {
      name: 'Fokustimer',
      prompt:
        'En timer for 25 minutter konsentrert arbeid og 5 minutter pause, med gong og dagens antall runder.',
    },
    habits: {
      name: 'Vaner',
      prompt:
        'En liste med daglige vaner å krysse av, med rekken for hver vane og en månedskalender.',
    },
    tripMoney: {
      name: 'Reisekasse',
      prompt:
        'Venner på tur skriver inn hvem som betalte hva. Til slutt vises hvem som skylder hvem hvor mye.',
    },
    checklist: {
      name: 'Sjekkliste',
      prompt:
        'En sjekkliste for hver morgen som starter på nytt hver dag, med store bokser og applaus når alt er gjort.',
    },
    familyTree: {
      name: 'Slektstre',
      prompt: 'Et slektstre med navn, bursdager og en kort historie om hver person, og et søk.',
    },
    gifts: {
      name: 'Gaveideer',
      prompt: 'Gaveideer for hver person med pris og lenke, og hva som er gitt før.',
    },
  },
};
