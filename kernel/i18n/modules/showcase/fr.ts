/*
 * French showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * Apostrophes inside the values are the typographic ’ as in "l’ergonomie de l’app". A straight one
 * would end the single-quoted string unless it were escaped.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Agenda des vacances',
    ledger: 'Carnet de comptes',
    todo: 'Gestionnaire de tâches',
    current: 'App actuelle',
  },
  domains: {
    finance: 'Finances et budget',
    focus: 'Gestion du temps et concentration',
    tasks: 'Tâches et notes',
    music: 'Musique et sons',
    art: 'Inspiration et arts visuels',
    calc: 'Calcul et outils scientifiques',
  },
  evolution: {
    defaultRequirement: 'Améliorer les fonctions et l’ergonomie de l’app',
    defaultMemoItem: 'Acheter des produits frais et des fruits',
    toastChart: 'Tableau de statistiques mis à jour',
    toastExport: 'Export du rapport CSV en cours…',
    daysUnit: 'jours',
  },
};
