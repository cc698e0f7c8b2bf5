/*
 * English wording for the app creation form, and the shape that the translated tables are typed
 * against. It covers the form fields, the cost, the progress and result messages, and starter
 * ideas that pair a short name with a full app description. Adding or renaming a key here affects
 * every table typed from it.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * hostingCostExtra fits into {extra}: with current 50, needed 120 and hosting 20, the toast reads
 * "Not enough credits: you have 50, this takes 120, 20 of them for hosting". Its leading comma
 * does the joining. creatingHint and deployFailedToast promise behaviour, so they must change
 * together with it.
 */
export const DEVELOPER_CREATE_TEXTS = defineTexts('developerCreate', {
  templatesLabel: 'Start from an idea',
  selectTemplate: 'Use the idea “{name}”',
  nameLabel: 'Name',
  namePlaceholder: 'Tea Timer',
  promptLabel: 'What should it do?',
  promptPlaceholder: 'A timer for every kind of tea, with a gong at the end',
  emptyPromptToast: 'Describe your app first',
  promptLoadedToast: 'Your description is ready to send',
  customApp: 'My app',
  launchingToast: 'Opening {name}…',
  createAction: 'Create app for {cost} credits',
  studioAction: 'Open in Create',
  previewAction: 'Preview',
  hostingCostExtra: ', {cost} of them for hosting',
  insufficientCreditsToast: 'Not enough credits: you have {current}, this takes {needed}{extra}',
  creatingHint:
    'Your app is being built. This can take a minute. You can leave: your app will still be made.',
  deploySuccessToast: 'Your app is ready',
  deployFailedToast: 'Your app couldn’t be made. A preview opens instead.',
  templates: {
    focusTimer: {
      name: 'Focus timer',
      prompt:
        'A timer for 25 minutes of focused work and 5 minutes of rest, with a gong and a count of today’s rounds.',
    },
    habits: {
      name: 'Habit tracker',
      prompt:
        'A list of daily habits to check off, with the streak of each one and a calendar of the month.',
    },
    tripMoney: {
      name: 'Trip expenses',
      prompt:
        'Friends on a trip enter who paid for what. In the end it shows who owes whom how much.',
    },
    checklist: {
      name: 'Checklist',
      prompt:
        'A checklist for every morning that starts fresh each day, with large boxes and a cheer when all is done.',
    },
    familyTree: {
      name: 'Family tree',
      prompt:
        'A family tree with names, birthdays and a short story for each person, and a search.',
    },
    gifts: {
      name: 'Gift ideas',
      prompt: 'Gift ideas for each person with price and link, and what has been given before.',
    },
  },
});
