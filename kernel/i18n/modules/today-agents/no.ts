/*
 * Carries the Norwegian wording for progress counts, the helper team, the request text for one
 * to-do, and ready-made plans. Each plan is an ordered list of three short instructions, going
 * from gathering or choosing, through a first attempt or agreement, to a closing step, so the
 * order of the entries is part of the meaning.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * pendingTag is "åpent" in the neuter because it describes "trinn", a step, and the footer uses
 * the same adjective in "første åpne trinnet". The counters use the plural "ferdige" since they
 * speak of several to-dos: done 2 and all 5 give "2 av 5 ferdige". In steps, the {title} slot
 * occurs just in the first general entry.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} av {all} ferdige',
    tasksMeta: '{done} av {all} ferdige',
    stepTasks: 'Gjøremål',
    stepTovraneActive: '{count} planlagt',
    stepAgentAnalysis: 'Planlegg et gjøremål',
    stepSecondBrain: 'Skriv en rapport',
  },
  team: {
    visual: {
      name: 'Illustratør',
      role: 'Gjør ideer til bilder',
    },
    aesthetic: {
      name: 'Designveileder',
      role: 'Passer på form og stil',
    },
    dev: {
      name: 'Apputvikler',
      role: 'Gjør planer til apper',
    },
    writer: {
      name: 'Skribent',
      role: 'Finner de rette ordene',
    },
    analyst: {
      name: 'Undersøker',
      role: 'Sammenligner, sjekker og oppsummerer',
    },
    general: {
      name: 'Organisator',
      role: 'Holder ting i gang',
    },
  },
  seed: {
    header: 'Hjelp meg å bli ferdig med dette gjøremålet.',
    taskName: 'Gjøremål: {title}',
    taskDetail: 'Detaljer: {body}',
    assignedAgent: 'Agent: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'Begynn med det første åpne trinnet, og spør meg om det du trenger.',
    doneTag: 'ferdig',
    pendingTag: 'åpent',
    noSteps: 'Det finnes ingen plan ennå. Foreslå noen trinn først.',
  },
  steps: {
    visual: ['Samle tre bilder du liker', 'Velg farger og format', 'Lag et utkast under «Opprett»'],
    aesthetic: [
      'Se på to gode eksempler',
      'Skriv ned hvorfor de virker',
      'Prøv det på ditt eget design',
    ],
    collaboration: [
      'Skriv ned hvem som er med',
      'Bli enige om datoer',
      'Send alle en kort oppsummering',
    ],
    reads: ['Velg kapittelet', 'Les uten mobilen', 'Skriv ned tre tanker'],
    coding: [
      'Skriv ned hva den skal kunne',
      'Lag den minste versjonen',
      'Prøv den og rett feilene',
    ],
    general: [
      'Skriv ned hva «{title}» krever',
      'Begynn med den minste delen',
      'Se hva som gjenstår',
    ],
  },
};
