/*
 * Simplified Chinese texts for a balance, its rates and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `runAvailable` is `runsAvailable` with 1 filled in, as the measure word never changes.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit}明细',
  subtitle: '各类创作的单价与可用次数',
  currentBalance: '当前{unit}余额',
  costPerRun: '每次 {cost} {unit}',
  runsAvailable: '可用 {count} 次',
  signInToCreate: '登录后创作',
  runAvailable: '可用 1 次',
  left: '剩 {count}',
  more: '再做 {count} 次',
};
