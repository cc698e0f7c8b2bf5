/*
 * Traditional Chinese texts for a balance, its rates and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `{unit}` touches the characters around it in the headings, while `{count}` is spaced.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit}明細',
  subtitle: '各類創作的單價與可用次數',
  currentBalance: '目前{unit}餘額',
  costPerRun: '每次 {cost} {unit}',
  runsAvailable: '可用 {count} 次',
  signInToCreate: '登入後開始創作',
  runAvailable: '可用 1 次',
  left: '剩 {count}',
  more: '再做 {count} 次',
};
