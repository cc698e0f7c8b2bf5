/*
 * Supplies the Thai wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Spaces mark the breaks between sentences in testHint and windowLead, since Thai uses no full
 * stop there. Removing them would run the sentences together.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'สร้างแอปของคุณเอง',
  bannerBody: 'คุณบอก เราสร้างให้',
  draftBadge: 'ฉบับร่าง',
  tabCreate: 'แอปใหม่',
  tabEvolve: 'ปรับปรุง',
  tabTest: 'ทดสอบ',
  testHint: 'ดูหน้าแอปแบบที่คนอื่นจะเห็น เลือกแอปหรือใส่ที่อยู่',
  inputA11y: 'ที่อยู่ของหน้า',
  launchApp: 'เปิดหน้า',
  enterUrlToast: 'ใส่ที่อยู่ก่อน',
  defaultAppTitle: 'หน้าทดสอบ',
  economicConsoleBtn: 'คอนโซลเศรษฐกิจ',
  windowLead: 'บอกว่าอยากให้ทำอะไร แล้วเราจะสร้างให้ คุณได้เครดิตเมื่อมีคนซื้อ',
};
