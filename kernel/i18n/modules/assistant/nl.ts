/*
 * Provides the Dutch assistant texts in one object without logic. Its prompt strings direct the
 * assistant, and its other groups fill the chat page, the history, the section labels and the
 * preferences. The keys are set by the English definition, which is imported as a type and so adds
 * nothing at run time. The informal je is used throughout.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The swarm instruction asks for several views, each under its expert's name, and then one joint
 * piece of advice; without that last part the reply would end in unconnected opinions. The marks
 * around ‘Opnieuw proberen’ are curly, so they don't close the single-quoted string, and the words
 * between them must equal the button's label. The blocks text stops at a colon because the JSON it
 * mentions comes next.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Je bent de assistent van Orvanta, een app waarin mensen chatten, afbeeldingen, muziek, video’s en kleine apps maken en notities en taken bijhouden. Wees hartelijk, duidelijk en kort, en antwoord in de taal van de gebruiker.',
      thread: {
        chat: 'Beantwoord vragen en help bij plannen en maken. Is een verzoek onduidelijk, stel dan één korte vraag.',
        improve:
          'Deze chat gaat over het verbeteren van Orvanta. Maak van elke wens een duidelijk voorstel met de volgende stappen en beweer nooit dat er al iets is veranderd.',
        notifs:
          'Deze chat gaat over meldingen en herinneringen. Leg uit wat ze betekenen en wat de volgende stap is.',
        swarm:
          'Bekijk de vraag van meerdere kanten, elk onder de naam van de expert, en sluit af met één gezamenlijk advies.',
      },
      blocks:
        'Schrijf in Markdown. Als knoppen of kaarten meer helpen dan woorden, antwoord dan alleen met deze JSON, zonder codeblok en met alleen de blokken die nodig zijn. Noem een app alleen als je de id hebt gekregen:',
    },
    resendNotice:
      'Dit bericht wacht nog op antwoord. Tik op ‘Opnieuw proberen’ om het nog eens te sturen.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Chat niet gevonden',
    pickBody: 'Deze link leidt niet naar een bekende chat. Al je chats staan in de assistent.',
    pickAction: 'Assistent openen',
    pickActionReading: 'De assistent met al je chats openen',
  },
  send: {
    stillReplying: 'Een moment, er wordt nog een antwoord geschreven',
    warmingUp: 'De assistent wordt klaargezet, probeer het zo nog eens',
  },
  sections: {
    railLabel: 'Chats en hulpmiddelen',
    label: { history: 'Geschiedenis', feedback: 'Feedback', more: 'Meer' },
  },
  historySection: {
    listA11y: 'Je eerdere chats',
    blankTitle: 'Nog geen chats',
    blankBody: 'Stuur een bericht en je vindt het hier terug.',
    backLabel: 'Alle chats',
    detailA11y: 'Deze chat in zijn geheel',
  },
  moreSection: {
    prefsTitle: 'Voorkeuren',
    fabLabel: 'Assistentknop',
    fabHint: 'Open de assistent op elk scherm met één tik',
    hapticLabel: 'Trillen',
    hapticHint: 'Een lichte tik als je ergens op drukt',
    aboutTitle: 'Over de assistent',
    aboutBody: [
      'De assistent kan fouten maken. Controleer wat belangrijk is.',
      'Je chats worden alleen voor jouw account bewaard.',
    ],
  },
};
