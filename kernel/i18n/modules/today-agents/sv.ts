/*
 * Supplies the Swedish wording for to-do progress, the helper team, the prompt for a single task,
 * and plans offered as a starting point. The object has no behaviour of its own: keys are the
 * contract shared with the English table, and the values can be reworded freely as long as their
 * slots survive.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * The same adjective appears in two forms on purpose of grammar: "klara" in the counters is plural
 * for tasks, "klart" in doneTag is neuter for "steg". Likewise "öppet" in pendingTag matches
 * "öppna" in the footer. Swedish uses the same mark ” on both sides of a quotation, so ”Skapa” and
 * ”{title}” are not unbalanced.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} av {all} klara',
    tasksMeta: '{done} av {all} klara',
    stepTasks: 'Att göra',
    stepTovraneActive: '{count} planerade',
    stepAgentAnalysis: 'Planera en uppgift',
    stepSecondBrain: 'Skriv en rapport',
  },
  team: {
    visual: {
      name: 'Illustratör',
      role: 'Gör bilder av idéer',
    },
    aesthetic: {
      name: 'Designguide',
      role: 'Tar hand om form och stil',
    },
    dev: {
      name: 'Apputvecklare',
      role: 'Gör appar av planer',
    },
    writer: {
      name: 'Skribent',
      role: 'Hittar rätt ord',
    },
    analyst: {
      name: 'Researcher',
      role: 'Jämför, kontrollerar och summerar',
    },
    general: {
      name: 'Organisatör',
      role: 'Håller saker i rörelse',
    },
  },
  seed: {
    header: 'Hjälp mig att bli klar med den här uppgiften.',
    taskName: 'Uppgift: {title}',
    taskDetail: 'Detaljer: {body}',
    assignedAgent: 'Agent: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'Börja med det första öppna steget och fråga mig om du behöver något.',
    doneTag: 'klart',
    pendingTag: 'öppet',
    noSteps: 'Det finns ingen plan än. Föreslå några steg först.',
  },
  steps: {
    visual: [
      'Samla tre bilder som du gillar',
      'Välj färger och format',
      'Gör ett utkast under ”Skapa”',
    ],
    aesthetic: [
      'Titta på två bra exempel',
      'Skriv ner varför de fungerar',
      'Prova det i din egen design',
    ],
    collaboration: [
      'Skriv ner vilka som är med',
      'Kom överens om datum',
      'Skicka en kort sammanfattning till alla',
    ],
    reads: ['Välj kapitlet', 'Läs utan mobilen', 'Skriv ner tre tankar'],
    coding: ['Skriv ner vad den ska kunna', 'Bygg den minsta versionen', 'Prova och rätta felen'],
    general: ['Skriv ner vad ”{title}” kräver', 'Börja med den minsta delen', 'Se vad som är kvar'],
  },
};
