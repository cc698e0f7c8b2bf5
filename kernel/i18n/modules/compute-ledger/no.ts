/*
 * Norwegian labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * Creation scenes report a completed action with 'laget', whereas 'Påfyll' and 'Medlemsbonus' are
 * plain nouns naming where credits came from.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Siste kredittbevegelser',
  loading: 'Laster inn…',
  empty: 'Ingen bevegelser ennå',
  sceneImage: 'Bilde laget',
  sceneMusic: 'Musikk laget',
  sceneComic: 'Tegneserie laget',
  sceneChat: 'Chat med assistenten',
  sceneRecharge: 'Påfyll',
  sceneVipBonus: 'Medlemsbonus',
  kindDebit: 'Kreditter brukt',
  kindCredit: 'Kreditter lagt til',
  defaultTitle: 'Kredittbevegelse',
  pointsUnit: 'kreditter',
};
