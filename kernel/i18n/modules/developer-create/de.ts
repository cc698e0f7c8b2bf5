/*
 * German wording for the app creation form: its fields, the cost, the progress and result
 * messages, and a set of starter ideas. Each idea pairs a short name with a prompt that describes
 * a whole app. The keys follow the type of the English table, so template keys stay in English.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * hostingCostExtra is a fragment, not a sentence: it opens with a comma so that it can fill
 * {extra} right after {needed}. With current 50, needed 120 and hosting 20, the toast reads "Du
 * hast 50 Credits. Nötig sind 120, davon 20 fürs Hosting." The full stop belongs to the toast, so
 * the fragment must not bring its own.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Fang mit einer Idee an',
  selectTemplate: 'Die Idee „{name}“ nehmen',
  nameLabel: 'Name',
  namePlaceholder: 'Tee-Timer',
  promptLabel: 'Was soll sie können?',
  promptPlaceholder: 'Ein Timer für jede Teesorte, mit einem Gong am Ende',
  emptyPromptToast: 'Beschreibe zuerst deine App',
  promptLoadedToast: 'Deine Beschreibung steht bereit zum Senden',
  customApp: 'Meine App',
  launchingToast: '{name} wird geöffnet…',
  createAction: 'App für {cost} Credits erstellen',
  studioAction: 'In „Erstellen“ öffnen',
  previewAction: 'Vorschau',
  hostingCostExtra: ', davon {cost} fürs Hosting',
  insufficientCreditsToast: 'Du hast {current} Credits. Nötig sind {needed}{extra}.',
  creatingHint:
    'Deine App wird gebaut. Das kann eine Minute dauern. Du kannst weggehen, sie wird trotzdem fertig.',
  deploySuccessToast: 'Deine App ist fertig',
  deployFailedToast:
    'Deine App konnte nicht erstellt werden. Stattdessen öffnet sich eine Vorschau.',
  templates: {
    focusTimer: {
      name: 'Fokus-Timer',
      prompt:
        'Ein Timer für 25 Minuten konzentrierte Arbeit und 5 Minuten Pause, mit Gong und einer Zählung der heutigen Runden.',
    },
    habits: {
      name: 'Gewohnheiten',
      prompt:
        'Eine Liste täglicher Gewohnheiten zum Abhaken, mit der Serie jeder Gewohnheit und einem Monatskalender.',
    },
    tripMoney: {
      name: 'Reisekasse',
      prompt:
        'Freunde auf einer Reise tragen ein, wer was bezahlt hat. Am Ende steht da, wer wem wie viel schuldet.',
    },
    checklist: {
      name: 'Checkliste',
      prompt:
        'Eine Checkliste für jeden Morgen, die täglich neu beginnt, mit großen Kästchen und einem Lob, wenn alles erledigt ist.',
    },
    familyTree: {
      name: 'Stammbaum',
      prompt:
        'Ein Stammbaum mit Namen, Geburtstagen und einer kurzen Geschichte zu jeder Person, und mit einer Suche.',
    },
    gifts: {
      name: 'Geschenkideen',
      prompt: 'Geschenkideen für jede Person mit Preis und Link, und was es schon einmal gab.',
    },
  },
};
