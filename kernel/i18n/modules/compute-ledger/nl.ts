/*
 * Dutch labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * Creation scenes are worded as finished actions ('Muziek gemaakt'), so they describe something
 * already done and would not suit a button that starts it.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Recente credit-activiteit',
  loading: 'Laden…',
  empty: 'Nog geen activiteit',
  sceneImage: 'Afbeelding gemaakt',
  sceneMusic: 'Muziek gemaakt',
  sceneComic: 'Strip gemaakt',
  sceneChat: 'Chat met de assistent',
  sceneRecharge: 'Opwaardering',
  sceneVipBonus: 'Lidmaatschapsbonus',
  kindDebit: 'Credits gebruikt',
  kindCredit: 'Credits toegevoegd',
  defaultTitle: 'Credit-activiteit',
  pointsUnit: 'credits',
};
