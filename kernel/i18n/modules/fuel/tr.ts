/*
 * Turkish texts for a balance, the rate per use and the uses left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * Suffixes sit on the word after `{unit}`, so the inserted name needs no vowel harmony.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} ayrıntıları',
  subtitle: 'Her tür için ücret ve kalan kullanım',
  currentBalance: 'Güncel {unit} bakiyesi',
  costPerRun: 'Kullanım başına {cost} {unit}',
  runsAvailable: '{count} kullanım hakkı',
  signInToCreate: 'Oluşturmak için giriş yap',
  runAvailable: '1 kullanım hakkı',
  left: '{count} kaldı',
  more: '{count} esere yeter',
};
