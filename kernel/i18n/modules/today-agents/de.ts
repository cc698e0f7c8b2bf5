/*
 * German texts for progress counts, helper names and roles, a request about one task, and
 * suggested steps by kind of task. They are typed from the English texts, which are not loaded at
 * run time. The `seed` strings are written in the user's voice, while the `steps` strings speak to
 * the user.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * With `done` 2 and `all` 5, the progress text reads "2 von 5 erledigt". `footer` asks for the
 * first "offenen" step, which matches `pendingTag` "offen", so reword both together. The German
 * quotation marks around `{title}` belong to the text: a title of Umzug gives „Umzug“.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} von {all} erledigt',
    tasksMeta: '{done} von {all} erledigt',
    stepTasks: 'Aufgaben',
    stepTovraneActive: '{count} geplant',
    stepAgentAnalysis: 'Eine Aufgabe planen',
    stepSecondBrain: 'Bericht schreiben',
  },
  team: {
    visual: {
      name: 'Illustrator',
      role: 'Macht aus Ideen Bilder',
    },
    aesthetic: {
      name: 'Gestalter',
      role: 'Achtet auf Form und Stil',
    },
    dev: {
      name: 'App-Entwickler',
      role: 'Macht aus Plänen fertige Apps',
    },
    writer: {
      name: 'Texter',
      role: 'Findet die richtigen Worte',
    },
    analyst: {
      name: 'Rechercheur',
      role: 'Vergleicht, prüft und fasst zusammen',
    },
    general: {
      name: 'Organisator',
      role: 'Hält alles in Gang',
    },
  },
  seed: {
    header: 'Hilf mir, diese Aufgabe zu erledigen.',
    taskName: 'Aufgabe: {title}',
    taskDetail: 'Details: {body}',
    assignedAgent: 'Agent: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'Fang mit dem ersten offenen Schritt an und frag mich, was du brauchst.',
    doneTag: 'erledigt',
    pendingTag: 'offen',
    noSteps: 'Es gibt noch keinen Plan. Schlag zuerst ein paar Schritte vor.',
  },
  steps: {
    visual: [
      'Drei Bilder sammeln, die dir gefallen',
      'Farben und Format wählen',
      'Unter „Erstellen“ einen Entwurf machen',
    ],
    aesthetic: [
      'Zwei gute Beispiele ansehen',
      'Notieren, was daran gut ist',
      'Auf deinen Entwurf übertragen',
    ],
    collaboration: [
      'Aufschreiben, wer mitmacht',
      'Termine abstimmen',
      'Allen eine kurze Zusammenfassung schicken',
    ],
    reads: ['Kapitel aussuchen', 'Ohne Handy lesen', 'Drei Gedanken notieren'],
    coding: [
      'Aufschreiben, was es können soll',
      'Die kleinste Version bauen',
      'Ausprobieren und Fehler beheben',
    ],
    general: [
      'Aufschreiben, was „{title}“ braucht',
      'Mit dem kleinsten Teil anfangen',
      'Nachsehen, was noch fehlt',
    ],
  },
};
