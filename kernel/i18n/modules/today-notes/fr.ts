/*
 * Supplies the French wording for note search, list controls, AI labels, categories and length
 * errors, addressing the user formally with "vous".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Rechercher dans vos notes',
    emptyTitle: 'Aucune note ne correspond',
    emptyBody:
      'Rien ne correspond à «\u00a0{q}\u00a0». Essayez d’autres mots ou effacez la recherche.',
    emptyAction: 'Effacer la recherche',
    emptySearchAll: 'Rechercher «\u00a0{q}\u00a0» partout',
    recentTitle: 'Recherches récentes',
    recentClear: 'Effacer',
  },
  listMore: 'Afficher {count} de plus',
  listFold: 'Réduire',
  removeTag: 'Retirer l’étiquette',
  highlights: '{name} · Points clés',
  keyNote: 'Note clé de l’IA',
  aiSuggestions: 'Suggestions de l’IA',
  noteChatAiTitle: 'Discussion de note · Suggestions de l’IA',
  categories: {
    ideas: 'Idée',
    analysis: 'Analyse',
    coding: 'Code',
    writing: 'Écriture',
    tasks: 'Tâche',
    reads: 'Lecture',
  },
  chatHint: 'Demandez des idées, un résumé ou la prochaine étape.',
  tooLong: {
    note: 'Impossible d’enregistrer\u00a0: une note est limitée à {most} caractères',
    task: 'Impossible d’enregistrer\u00a0: une tâche est limitée à {most} caractères',
    title: 'Impossible d’enregistrer\u00a0: un titre est limité à {most} caractères',
  },
};
