/*
 * Swedish labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * The participle 'skapad' agrees with the nouns used here, Bild, Musik and Serie. A noun of the
 * other gender would need 'skapat'.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Senaste kredithändelser',
  loading: 'Läser in…',
  empty: 'Inga händelser än',
  sceneImage: 'Bild skapad',
  sceneMusic: 'Musik skapad',
  sceneComic: 'Serie skapad',
  sceneChat: 'Chatt med assistenten',
  sceneRecharge: 'Påfyllning',
  sceneVipBonus: 'Medlemsbonus',
  kindDebit: 'Krediter använda',
  kindCredit: 'Krediter tillagda',
  defaultTitle: 'Kredithändelse',
  pointsUnit: 'krediter',
};
