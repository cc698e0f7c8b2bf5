/*
 * Defines the English credit activity labels and the table type that the translations refer to.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Translations take their type from this constant, so a key change here concerns each language
 * file.
 */
export const COMPUTE_LEDGER_TEXTS = defineTexts('computeLedger', {
  headerTitle: 'Recent credit activity',
  loading: 'Loading…',
  empty: 'No activity yet',
  sceneImage: 'Image creation',
  sceneMusic: 'Music creation',
  sceneComic: 'Comic creation',
  sceneChat: 'Assistant chat',
  sceneRecharge: 'Top-up',
  sceneVipBonus: 'Membership bonus',
  kindDebit: 'Credits used',
  kindCredit: 'Credits added',
  defaultTitle: 'Credit activity',
  pointsUnit: 'credits',
});
