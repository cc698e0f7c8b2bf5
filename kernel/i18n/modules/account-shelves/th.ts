/*
 * Thai notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // items sits between the verb and its negation ไม่ได้.
  deleteDoneHeld: (items, others) =>
    `ลบบัญชีแล้ว แต่อุปกรณ์นี้ล้าง${items}${others > 0 ? ` และข้อมูลอื่นอีก ${others} ประเภท` : ''}ไม่ได้ และจะแสดงอีกครั้งเมื่อเปิดแอปครั้งถัดไป`,
};
