/*
 * Thai texts for membership plans, prices and renewal; arguments are inserted unchanged, set off
 * by spaces from the Thai words around them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'รายเดือน',
  yearly: 'รายปี',
  basic: 'มาตรฐาน',
  basicBody: 'สร้างและค้นพบได้ทันที',
  basicFeatures: ['ลองสร้างผลงานได้ทุกประเภท', 'ดู “สำรวจ” และทุกช่อง', 'รายการโปรดและบันทึกไปกับคุณ'],
  current: 'ปัจจุบัน',
  renews: (date: string) => `ต่ออายุ ${date}`,
  upgrade: 'อัปเกรด',
  switchToYearly: 'เปลี่ยนเป็นรายปี',
  switchToMonthly: 'เปลี่ยนเป็นรายเดือน',
  changeTier: 'เปลี่ยนเป็นระดับนี้',
  saveNote: (amount: string) => `ประหยัด ${amount} ต่อปี`,
  perMonth: (price: string) => `${price} ต่อเดือน`,
  savePercent: (percent: number) => `ประหยัด ${percent}%`,
  // Promises a saving of up to the amount, so pass the largest one on offer.
  yearlyPitch: (amount: string) => `เปลี่ยนเป็นรายปี ประหยัดได้ถึง ${amount}`,
  tierRetry: 'ตรวจสอบอีกครั้ง',
  // An empty date is falsy and selects "starts after the current package".
  starts: (date: string) => (date ? `เริ่ม ${date}` : 'เริ่มหลังแพ็กเกจปัจจุบัน'),
  runsUntil: (tier: string, date: string) => `${tier} ใช้ได้ถึง ${date} หลังจากนั้นเปลี่ยนแพ็กเกจได้`,
};
