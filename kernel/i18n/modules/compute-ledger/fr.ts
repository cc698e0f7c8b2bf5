/*
 * French labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * Elisions use the curly apostrophe, as in 'Création d’image', which can sit inside single quotes.
 * A straight apostrophe would end the string early.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Mouvements récents de crédits',
  loading: 'Chargement…',
  empty: 'Aucun mouvement pour l’instant',
  sceneImage: 'Création d’image',
  sceneMusic: 'Création musicale',
  sceneComic: 'Création de BD',
  sceneChat: 'Discussion avec l’assistant',
  sceneRecharge: 'Recharge',
  sceneVipBonus: 'Bonus d’abonnement',
  kindDebit: 'Crédits utilisés',
  kindCredit: 'Crédits ajoutés',
  defaultTitle: 'Mouvement de crédits',
  pointsUnit: 'crédits',
};
