/*
 * Supplies the German wording for the assistant as one constant object, with no logic of its own.
 * The texts under chat.prompt are instructions addressed to the assistant itself, while the other
 * groups speak to the person using the app. Both imports are type-only, so they vanish when
 * compiled and loading this module doesn't load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The annotation ties the object to the shape of ASSISTANT_TEXTS, so keys follow ./en and just the
 * values are translated. The blocks text ends in a colon and speaks of “diesem JSON”, so the JSON
 * has to come straight after it in the finished prompt. resendNotice quotes „Erneut versuchen“ as
 * the thing to tap, so it must change together with that button's label.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Du bist der Assistent von Orvanta, einer App, in der Menschen chatten, Bilder, Musik, Videos und kleine Apps erstellen und Notizen und Aufgaben führen. Sei herzlich, klar und kurz und antworte in der Sprache des Nutzers.',
      thread: {
        chat: 'Beantworte Fragen und hilf beim Planen und Gestalten. Ist ein Wunsch unklar, stelle eine einzige kurze Frage.',
        improve:
          'In diesem Chat geht es darum, Orvanta besser zu machen. Mach aus jedem Wunsch einen klaren Vorschlag mit den nächsten Schritten und behaupte nie, dass schon etwas geändert wurde.',
        notifs:
          'In diesem Chat geht es um Mitteilungen und Erinnerungen. Erkläre, was sie bedeuten und was als Nächstes zu tun ist.',
        swarm:
          'Betrachte die Frage von mehreren Seiten, jede unter dem Namen ihres Experten, und schließe mit einer gemeinsamen Empfehlung.',
      },
      blocks:
        'Schreibe in Markdown. Wenn Knöpfe oder Karten mehr helfen als Worte, antworte nur mit diesem JSON, ohne Codeblock und nur mit den nötigen Blöcken. Nenne eine App nur, wenn dir ihre ID genannt wurde:',
    },
    resendNotice:
      'Diese Nachricht wartet noch auf eine Antwort. Tippe auf „Erneut versuchen“, um sie noch einmal zu senden.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Chat nicht gefunden',
    pickBody: 'Zu diesem Link gibt es keinen Chat. Alle deine Chats findest du im Assistenten.',
    pickAction: 'Assistent öffnen',
    pickActionReading: 'Den Assistenten mit allen Chats öffnen',
  },
  send: {
    stillReplying: 'Einen Moment, die Antwort wird noch geschrieben',
    warmingUp: 'Der Assistent startet gerade – versuche es gleich noch mal',
  },
  sections: {
    railLabel: 'Chats und Werkzeuge',
    label: { history: 'Verlauf', feedback: 'Feedback', more: 'Mehr' },
  },
  historySection: {
    listA11y: 'Deine bisherigen Chats',
    blankTitle: 'Noch keine Chats',
    blankBody: 'Schick eine Nachricht, dann findest du sie hier.',
    backLabel: 'Alle Chats',
    detailA11y: 'Dieser Chat in voller Länge',
  },
  moreSection: {
    prefsTitle: 'Einstellungen',
    fabLabel: 'Assistenten-Taste',
    fabHint: 'Öffnet den Assistenten auf jeder Seite mit einem Fingertipp',
    hapticLabel: 'Haptik',
    hapticHint: 'Ein leichtes Vibrieren, wenn du etwas antippst',
    aboutTitle: 'Über den Assistenten',
    aboutBody: [
      'Der Assistent kann Fehler machen. Prüfe, was wichtig ist.',
      'Deine Chats gehören nur zu deinem Konto.',
    ],
  },
};
