/*
 * Thai labels and toasts for the daily ideas, covering the routes, the text box and the bag for
 * saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The bag is ถุง in kept and toastReleased but ถุงไอเดีย in toastKept and tooLong; both refer to
 * the same place.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'ไปสร้าง',
  routeDiscover: 'ดูเพิ่มเติม',
  routeInsights: 'อ่านสรุป',
  routeMarket: 'เปิดแอป',
  brief: 'ไอเดีย',
  toastSeeded: 'ใส่ไอเดียในช่องข้อความแล้ว ปรับแล้วเริ่มได้เลย',
  keep: 'เก็บไว้',
  kept: 'อยู่ในถุง',
  toastKept: 'เก็บไว้ในถุงไอเดียแล้ว',
  toastReleased: 'นำออกจากถุงแล้ว',
  undo: 'เลิกทำ',
  almanacTitle: 'ไอเดียวันนี้',
  almanacSub: 'สามไอเดียสำหรับวันนี้ อันแรกอยู่ใน “มหัศจรรย์”',
  almanacMore: 'ไอเดียอื่น',
  almanacSheetSub: 'เลือกทางที่คุณชอบ',
  capsuleToastLaunched: 'ใส่แผนในช่องข้อความแล้ว',
  tooLong: 'พรอมต์นี้ยาวเกินไปสำหรับถุงไอเดีย',
};
