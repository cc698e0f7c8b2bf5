/*
 * Holds the Italian text for task progress, the helper team, the prompt sent for a to-do, and
 * three-step starter plans. The annotation checks the literal against a shape derived from the
 * English table, so the nesting of keys has to follow that table while the wording is free.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * "fatte" and "Pianificate" are feminine plural to agree with "cose da fare"; putting the count
 * after a colon gives "Pianificate: 1", which still reads as a label. The footer asks for the
 * first step that is "aperto", the same word as pendingTag, so change the two together or the
 * prompt stops matching its own plan marks. The curly apostrophe in "c’è" needs no escape, whereas
 * a straight one would end the string.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} su {all} fatte',
    tasksMeta: '{done} su {all} fatte',
    stepTasks: 'Cose da fare',
    stepTovraneActive: 'Pianificate: {count}',
    stepAgentAnalysis: 'Pianifica una cosa da fare',
    stepSecondBrain: 'Scrivi un report',
  },
  team: {
    visual: {
      name: 'Illustratore',
      role: 'Trasforma le idee in immagini',
    },
    aesthetic: {
      name: 'Consulente di design',
      role: 'Cura la forma e lo stile',
    },
    dev: {
      name: 'Creatore di app',
      role: 'Trasforma i piani in app',
    },
    writer: {
      name: 'Redattore',
      role: 'Trova le parole giuste',
    },
    analyst: {
      name: 'Ricercatore',
      role: 'Confronta, verifica e riassume',
    },
    general: {
      name: 'Organizzatore',
      role: 'Fa andare avanti le cose',
    },
  },
  seed: {
    header: 'Aiutami a finire questa cosa da fare.',
    taskName: 'Da fare: {title}',
    taskDetail: 'Dettagli: {body}',
    assignedAgent: 'Agente: {agent}',
    planSection: 'Piano:\n{plan}',
    footer: 'Comincia dal primo passo aperto e chiedimi quello che ti serve.',
    doneTag: 'fatto',
    pendingTag: 'aperto',
    noSteps: 'Non c’è ancora un piano. Proponi prima qualche passo.',
  },
  steps: {
    visual: [
      'Raccogli tre immagini che ti piacciono',
      'Scegli colori e formato',
      'Fai una bozza in “Crea”',
    ],
    aesthetic: ['Guarda due buoni esempi', 'Annota perché funzionano', 'Provalo sul tuo design'],
    collaboration: ['Elenca chi partecipa', 'Concorda le date', 'Manda a tutti un breve riassunto'],
    reads: ['Scegli il capitolo', 'Leggi senza telefono', 'Annota tre pensieri'],
    coding: [
      'Scrivi cosa deve fare',
      'Costruisci la versione più piccola',
      'Provala e correggi gli errori',
    ],
    general: [
      'Scrivi cosa serve per “{title}”',
      'Comincia dalla parte più piccola',
      'Controlla cosa manca',
    ],
  },
};
