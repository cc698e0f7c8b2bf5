/*
 * French texts for progress counts, helper names and roles, a request about one task, and
 * suggested steps by kind of task. They are typed from the English texts. Two tones are in use:
 * the `seed` request says "tu" to the assistant, while the steps say "vous" to the reader.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} sur {all} terminées',
    tasksMeta: '{done} sur {all} terminées',
    stepTasks: 'Tâches',
    stepTovraneActive: 'Planifiées\u00a0: {count}',
    stepAgentAnalysis: 'Planifier une tâche',
    stepSecondBrain: 'Rédiger un rapport',
  },
  team: {
    visual: {
      name: 'Illustrateur',
      role: 'Transforme les idées en images',
    },
    aesthetic: {
      name: 'Conseiller design',
      role: 'Veille à la forme et au style',
    },
    dev: {
      name: 'Créateur d’apps',
      role: 'Transforme les plans en apps',
    },
    writer: {
      name: 'Rédacteur',
      role: 'Trouve les mots justes',
    },
    analyst: {
      name: 'Enquêteur',
      role: 'Compare, vérifie et résume',
    },
    general: {
      name: 'Organisateur',
      role: 'Fait avancer les choses',
    },
  },
  seed: {
    header: 'Aide-moi à terminer cette tâche.',
    taskName: 'Tâche\u00a0: {title}',
    taskDetail: 'Détails\u00a0: {body}',
    assignedAgent: 'Agent\u00a0: {agent}',
    planSection: 'Plan\u00a0:\n{plan}',
    footer: 'Commence par la première étape ouverte et demande-moi ce qu’il te faut.',
    doneTag: 'fait',
    pendingTag: 'à faire',
    noSteps: 'Il n’y a pas encore de plan. Propose d’abord quelques étapes.',
  },
  steps: {
    visual: [
      'Réunir trois images qui vous plaisent',
      'Choisir les couleurs et le format',
      'Faire une ébauche dans «\u00a0Créer\u00a0»',
    ],
    aesthetic: [
      'Regarder deux bons exemples',
      'Noter ce qui les rend réussis',
      'L’essayer sur votre design',
    ],
    collaboration: ['Lister les participants', 'Fixer les dates', 'Envoyer à tous un court résumé'],
    reads: ['Choisir le chapitre', 'Lire sans téléphone', 'Noter trois idées'],
    coding: [
      'Écrire ce que cela doit faire',
      'Construire la version la plus simple',
      'Essayer et corriger',
    ],
    general: [
      'Écrire ce que «\u00a0{title}\u00a0» demande',
      'Commencer par le plus petit morceau',
      'Vérifier ce qui reste',
    ],
  },
};
