/*
 * Thai strings for the credit usage list, its filter, entry ages, empty state and clearing
 * prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * The clearing prompts are questions through the final particle ไหม, so they carry no question
 * mark. Hours use the abbreviation ชม., which makes a count of 3 read '3 ชม. ที่แล้ว'.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'การใช้เครดิต',
  allApps: 'ทุกแอป',
  filter: 'ดูเฉพาะแอปเดียว',
  defaultApp: 'แอป',
  appRefine: 'ปรับปรุงแอป',
  payPerUse: 'จ่ายตามการใช้',
  credits: 'เครดิต',
  credit: 'เครดิต',
  promptPrefix: 'คำถาม:',
  justNow: 'เมื่อสักครู่',
  minutesAgo: '{count} นาทีที่แล้ว',
  hoursAgo: '{count} ชม. ที่แล้ว',
  expired: 'หมดอายุ',
  validUntil: 'ถึง {date} ({days} วัน)',
  spent: 'เครดิตที่ใช้',
  refines: 'ปรับปรุงแอป',
  apps: 'แอป',
  emptyTitle: 'ยังไม่มีการใช้เครดิต',
  emptyBody: 'ทุกอย่างที่ใช้เครดิตจะแสดงที่นี่',
  clear: 'ล้าง',
  clearTitle: 'ล้างรายการทั้งหมดไหม',
  clearOneTitle: 'ล้างรายการของ {name} ไหม',
  clearBody: 'รายการจะหายไปจากอุปกรณ์นี้ ยอดเครดิตของคุณไม่เปลี่ยน',
  prices: 'จ่ายตามการใช้ · ดูราคา',
};
