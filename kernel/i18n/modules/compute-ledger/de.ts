/*
 * German labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * pointsUnit keeps its capital because German nouns are capitalised even after a number. The three
 * creation labels use a participle, as in 'Bild erstellt'.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Letzte Credit-Bewegungen',
  loading: 'Wird geladen…',
  empty: 'Noch keine Bewegungen',
  sceneImage: 'Bild erstellt',
  sceneMusic: 'Musik erstellt',
  sceneComic: 'Comic erstellt',
  sceneChat: 'Chat mit dem Assistenten',
  sceneRecharge: 'Aufladung',
  sceneVipBonus: 'Mitgliedsbonus',
  kindDebit: 'Credits verbraucht',
  kindCredit: 'Credits gutgeschrieben',
  defaultTitle: 'Credit-Bewegung',
  pointsUnit: 'Credits',
};
