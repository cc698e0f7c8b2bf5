/*
 * Vietnamese texts for a balance, the rate per run and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * Nouns do not change with number, so `runAvailable` differs from `runsAvailable` only in its 1.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Chi tiết {unit}',
  subtitle: 'Giá và số lượt còn lại của từng loại',
  currentBalance: 'Số dư {unit} hiện tại',
  costPerRun: '{cost} {unit} mỗi lượt',
  runsAvailable: 'Còn {count} lượt',
  signInToCreate: 'Đăng nhập để sáng tạo',
  runAvailable: 'Còn 1 lượt',
  left: 'Còn {count}',
  more: 'Đủ làm {count} lần',
};
