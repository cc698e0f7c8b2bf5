/*
 * Supplies the Thai texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm: 'แถบแท็บจะกลับเป็นลำดับเดิม และลำดับที่คุณจัดไว้จะหายไป อย่างอื่นไม่เปลี่ยนแปลง',
  atDefault: 'อยู่ในลำดับเดิมแล้ว',
  // Thai separates the parts with spaces, so the commas of the English pattern are left out.
  rowReading: (position: number, count: number, title: string) =>
    `${title} ตำแหน่งที่ ${position} จาก ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action} ${title} ไปตำแหน่งที่ ${position}`,
};
