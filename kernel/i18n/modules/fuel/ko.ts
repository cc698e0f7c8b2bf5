/*
 * Korean texts for a balance, its rates and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * Counters attach directly to the number: "회" for runs, "번" in `more`.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} 내역',
  subtitle: '유형별 요금과 남은 횟수',
  currentBalance: '현재 {unit} 잔액',
  costPerRun: '1회 {cost} {unit}',
  runsAvailable: '{count}회 가능',
  signInToCreate: '로그인하고 만들기',
  runAvailable: '1회 가능',
  left: '{count} 남음',
  more: '{count}번 더',
};
