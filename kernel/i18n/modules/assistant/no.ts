/*
 * Supplies the Norwegian assistant texts, both the instructions that guide a reply and the wording
 * seen around it. The object holds constants alone, shaped by the English definition through a
 * type that is gone after compilation. Assistant and user are both addressed as du, so the reader
 * of a string is told by its group, not by its tone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * Abbreviations take the definite ending after a hyphen, as in “JSON-en” and “id-en”, a form to
 * keep when editing blocks. That text allows an app to be named just when its id was supplied, and
 * it ends in a colon that the JSON has to follow. «Prøv igjen» in resendNotice is the name of a
 * button; if the label differs, the user is told to press something that isn't there.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Du er assistenten i Orvanta, en app der folk chatter, lager bilder, musikk, videoer og små apper og tar vare på notater og gjøremål. Vær varm, tydelig og kort, og svar på brukerens språk.',
      thread: {
        chat: 'Svar på spørsmål og hjelp til med å planlegge og skape. Er et ønske uklart, still ett kort spørsmål.',
        improve:
          'Denne chatten handler om å gjøre Orvanta bedre. Gjør hvert ønske til et tydelig forslag med neste steg, og påstå aldri at noe allerede er endret.',
        notifs:
          'Denne chatten handler om varsler og påminnelser. Forklar hva de betyr og hva som bør gjøres videre.',
        swarm:
          'Se spørsmålet fra flere sider, hver under navnet til sin ekspert, og avslutt med én felles anbefaling.',
      },
      blocks:
        'Skriv i Markdown. Når knapper eller kort hjelper mer enn ord, svar bare med denne JSON-en, uten kodeblokk og med bare de blokkene som trengs. Nevn en app bare hvis du har fått id-en:',
    },
    resendNotice:
      'Denne meldingen venter fortsatt på svar. Trykk på «Prøv igjen» for å sende den på nytt.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Fant ikke chatten',
    pickBody: 'Lenken fører ikke til noen kjent chat. Alle chattene dine er i assistenten.',
    pickAction: 'Åpne assistenten',
    pickActionReading: 'Åpne assistenten med alle chattene dine',
  },
  send: {
    stillReplying: 'Et øyeblikk, et svar skrives fortsatt',
    warmingUp: 'Assistenten gjør seg klar, prøv igjen om litt',
  },
  sections: {
    railLabel: 'Chatter og verktøy',
    label: { history: 'Historikk', feedback: 'Tilbakemelding', more: 'Mer' },
  },
  historySection: {
    listA11y: 'Tidligere chatter',
    blankTitle: 'Ingen chatter ennå',
    blankBody: 'Send en melding, så finner du den her.',
    backLabel: 'Alle chatter',
    detailA11y: 'Hele chatten',
  },
  moreSection: {
    prefsTitle: 'Innstillinger',
    fabLabel: 'Assistentknapp',
    fabHint: 'Assistenten ett trykk unna på hver skjerm',
    hapticLabel: 'Vibrasjon',
    hapticHint: 'En lett vibrasjon når du trykker',
    aboutTitle: 'Om assistenten',
    aboutBody: [
      'Assistenten kan ta feil. Sjekk det som er viktig.',
      'Chattene dine lagres bare for kontoen din.',
    ],
  },
};
