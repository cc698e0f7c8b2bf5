/*
 * Supplies the Korean tab-order texts, in the polite "요" style.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    '탭 막대가 처음 순서로 돌아가고, 직접 바꾼 순서는 사라져요. 다른 설정은 그대로예요.',
  atDefault: '기본 순서예요',
  // Count comes before position: 2 and 5 give "5개 중 2번째".
  rowReading: (position: number, count: number, title: string) =>
    `${title}, ${count}개 중 ${position}번째`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, ${position}번째로`,
};
