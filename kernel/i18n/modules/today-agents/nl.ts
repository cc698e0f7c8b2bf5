/*
 * Gives the Dutch wording for task counters, helper names and roles, the prompt built around one
 * task, and short plans to start from. Nothing is computed here; the object is a constant whose
 * structure is checked against the English table at compile time and whose imports leave no trace
 * at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * The footer tells the agent to start at the first "open" step, and pendingTag is that very word,
 * so rewording one means rewording the other. In planSection the line break before {plan} puts the
 * first plan line below the "Plan:" label, not beside it. The quotes around ‘Maken’ and ‘{title}’
 * are curly; straight single quotes there would close the string literal early.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} van {all} klaar',
    tasksMeta: '{done} van {all} klaar',
    stepTasks: 'Taken',
    stepTovraneActive: '{count} gepland',
    stepAgentAnalysis: 'Plan een taak',
    stepSecondBrain: 'Schrijf een verslag',
  },
  team: {
    visual: {
      name: 'Illustrator',
      role: 'Maakt beelden van ideeën',
    },
    aesthetic: {
      name: 'Ontwerpgids',
      role: 'Let op vorm en stijl',
    },
    dev: {
      name: 'App-bouwer',
      role: 'Maakt apps van plannen',
    },
    writer: {
      name: 'Schrijver',
      role: 'Vindt de juiste woorden',
    },
    analyst: {
      name: 'Onderzoeker',
      role: 'Vergelijkt, controleert en vat samen',
    },
    general: {
      name: 'Organisator',
      role: 'Houdt alles in beweging',
    },
  },
  seed: {
    header: 'Help me deze taak af te ronden.',
    taskName: 'Taak: {title}',
    taskDetail: 'Details: {body}',
    assignedAgent: 'Agent: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'Begin met de eerste open stap en vraag me wat je nodig hebt.',
    doneTag: 'klaar',
    pendingTag: 'open',
    noSteps: 'Er is nog geen plan. Stel eerst een paar stappen voor.',
  },
  steps: {
    visual: [
      'Verzamel drie beelden die je mooi vindt',
      'Kies kleuren en formaat',
      'Maak een eerste versie in ‘Maken’',
    ],
    aesthetic: [
      'Bekijk twee goede voorbeelden',
      'Noteer wat ze goed maakt',
      'Probeer het op je eigen ontwerp',
    ],
    collaboration: [
      'Schrijf op wie meedoet',
      'Spreek data af',
      'Stuur iedereen een korte samenvatting',
    ],
    reads: ['Kies het hoofdstuk', 'Lees zonder telefoon', 'Noteer drie gedachten'],
    coding: [
      'Schrijf op wat het moet kunnen',
      'Bouw de kleinste versie',
      'Probeer het en herstel fouten',
    ],
    general: [
      'Schrijf op wat ‘{title}’ vraagt',
      'Begin met het kleinste deel',
      'Kijk wat er nog over is',
    ],
  },
};
