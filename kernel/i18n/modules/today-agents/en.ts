/*
 * Defines the English texts for progress counts, helper names and roles, a request about one task,
 * and suggested steps by kind of task. The translations take their type from this constant, so a
 * change of shape here reaches them as well. Names in braces are slots for values and recur
 * unchanged in the translations.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * With `done` 2 and `all` 5, `tasksMeta` reads "2 of 5 done". The keys of `team` and `steps`
 * overlap only in `visual`, `aesthetic` and `general`, so one cannot index the other directly.
 * Each list in `steps` holds three entries in working order.
 */
export const TODAY_AGENTS_TEXTS = defineTexts('todayAgents', {
  bar: {
    tovraneMeta: '{done} of {all} done',
    tasksMeta: '{done} of {all} done',
    stepTasks: 'To-dos',
    stepTovraneActive: '{count} planned',
    stepAgentAnalysis: 'Plan a to-do',
    stepSecondBrain: 'Write a report',
  },
  team: {
    visual: {
      name: 'Illustrator',
      role: 'Turns ideas into pictures',
    },
    aesthetic: {
      name: 'Design guide',
      role: 'Looks after form and taste',
    },
    dev: {
      name: 'App builder',
      role: 'Turns plans into working apps',
    },
    writer: {
      name: 'Writer',
      role: 'Finds the right words',
    },
    analyst: {
      name: 'Researcher',
      role: 'Compares, checks and sums up',
    },
    general: {
      name: 'Organizer',
      role: 'Keeps things moving',
    },
  },
  seed: {
    header: 'Help me get this to-do done.',
    taskName: 'To-do: {title}',
    taskDetail: 'Details: {body}',
    assignedAgent: 'Agent: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'Start with the first open step, and ask me for what you need.',
    doneTag: 'done',
    pendingTag: 'open',
    noSteps: 'There is no plan yet. Suggest a few steps first.',
  },
  steps: {
    visual: [
      'Collect three pictures you like',
      'Choose colors and format',
      'Make a first draft in Create',
    ],
    aesthetic: [
      'Look at two good examples',
      'Note what makes them work',
      'Try it on your own design',
    ],
    collaboration: ['List who takes part', 'Agree on dates', 'Send everybody a short summary'],
    reads: ['Choose the chapter', 'Read without your phone', 'Note three thoughts'],
    coding: [
      'Write down what it should do',
      'Build the smallest version',
      'Try it and fix what breaks',
    ],
    general: [
      'Write down what “{title}” takes',
      'Do the smallest part first',
      'Check what is left',
    ],
  },
});
