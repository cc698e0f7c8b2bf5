/*
 * Thai texts for a balance, the rate per run and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `{unit}` joins Thai words without a space in `title` and `currentBalance`, while numbers are
 * spaced.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'รายละเอียด{unit}',
  subtitle: 'ราคาและจำนวนครั้งที่ใช้ได้ของแต่ละประเภท',
  currentBalance: '{unit}คงเหลือ',
  costPerRun: 'ครั้งละ {cost} {unit}',
  runsAvailable: 'ใช้ได้อีก {count} ครั้ง',
  signInToCreate: 'เข้าสู่ระบบเพื่อสร้าง',
  runAvailable: 'ใช้ได้อีก 1 ครั้ง',
  left: 'เหลือ {count}',
  more: 'อีก {count} ครั้ง',
};
