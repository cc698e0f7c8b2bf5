/*
 * Japanese texts for a balance, its rates and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `runsAvailable` and `more` are the same text, so change them together.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit}の内訳',
  subtitle: '種類ごとの料金と残り回数',
  currentBalance: '現在の{unit}残高',
  costPerRun: '1回 {cost} {unit}',
  runsAvailable: 'あと{count}回',
  signInToCreate: 'ログインして作成',
  runAvailable: 'あと1回',
  left: '残り {count}',
  more: 'あと{count}回',
};
