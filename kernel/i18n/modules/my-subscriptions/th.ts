/*
 * Thai labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * Thai nouns have no plural form, so one string covers any count: 12 gives เหลือ 12 วัน. The
 * spaces around the tokens set the values off from the text.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'การสมัครสมาชิกของฉัน',
  subscriptionsBtn: 'การสมัคร',
  emptyTitle: 'ไม่มีการสมัครสมาชิกที่ใช้อยู่',
  emptyHint: 'ซื้อแอปหรือบริการคลาวด์ด้วยเครดิตในศูนย์รวมแอป แล้วจะแสดงที่นี่',
  daysRemaining: 'เหลือ {days} วัน',
  expiresAt: 'หมดอายุ: {date}',
  paidAmount: 'จ่ายแล้ว: {credits} เครดิต',
  openApp: 'เปิดแอป',
  serviceLabels: {
    annual: 'สิทธิ์ใช้งานรายปี',
    customDomain: 'โดเมนของคุณและ CDN',
    vectorStorage: 'เพิ่มพื้นที่คลังความรู้',
    dedicatedRuntime: 'พื้นที่ทำงานเฉพาะ',
    cloudSnapshot: 'สำรองข้อมูลบนคลาวด์',
    spotlightPin: 'ตำแหน่งแนะนำ',
    sourceExport: 'ส่งออกซอร์สโค้ด',
    defaultService: 'บริการคลาวด์',
  },
};
