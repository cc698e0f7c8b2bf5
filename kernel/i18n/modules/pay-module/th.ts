/*
 * Supplies Thai wording for the payment panel: finishing a purchase in the store app, following a
 * payment while it settles, reporting a restore and describing the tiers. Restore phrases are
 * functions that place a number or a name inside a sentence, and the rest is fixed text. The
 * joining pattern in the restore group is an ordinary string, so its {first} and {last} marks stay
 * literal until a caller replaces them, and their spelling must be kept.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Shape and callback parameter types both come from the English texts.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    elsewhereTitle: 'ทำรายการนี้ในแอปจากสโตร์',
    elsewhereBody:
      'ชำระเงินในแอปจาก App Store หรือ Google Play ทุกอย่างจะเข้าบัญชีเดียวกันนี้ สมาชิกและเครดิตจะตามไปด้วย',
  },
  hold: {
    webOpened: 'เปิดหน้าชำระเงินแล้ว จ่ายเสร็จแล้วกลับมาตรวจสอบที่นี่',
    webVerify: 'จ่ายแล้ว · ตรวจสอบ',
    webVerifying: 'กำลังตรวจสอบ…',
    webPending: 'ยังไม่เข้า ชำระเงินให้เสร็จแล้วตรวจสอบอีกครั้ง',
    storePending: 'สโตร์กำลังยืนยัน คุณจะได้ใบเสร็จทันทีที่เข้า',
    webOpenFailed: 'เปิดหน้าชำระเงินไม่ได้ แตะอีกครั้ง',
    close: 'ปิด',
    closeSettling: 'ปิดหน้านี้ การชำระเงินยังดำเนินต่อ',
    settlingOnClose: 'กำลังชำระเงินอยู่ คุณจะได้ใบเสร็จเมื่อเสร็จ',
    settlingHold: 'กำลังชำระเงิน ใช้ได้อีกครั้งเมื่อเสร็จ',
  },
  restore: {
    // Thai nouns do not change for number, so one sentence with the counter 'รายการ' serves 1 and
    // 5 alike and no branch is needed.
    done: (count) => `กู้คืนการซื้อ ${count} รายการแล้ว`,
    // The closing 'แล้ว' marks the action as done and has to stay after the names.
    doneNamed: (names) => `กู้คืน ${names} แล้ว`,
    // Names the previously used account as the destination, which sets this apart from done.
    doneNotYours: (count) => `กู้คืนการซื้อ ${count} รายการไปยังบัญชีที่คุณใช้ก่อนหน้านี้แล้ว`,
    doneNamedNotYours: (names) => `กู้คืน ${names} ไปยังบัญชีที่คุณใช้ก่อนหน้านี้แล้ว`,
    membership: (tier) => `สมาชิก ${tier}`,
    // The word for pack appears twice, first as noun and then as counter after the number.
    packs: (count) => `แพ็กเครดิต ${count} แพ็ก`,
    others: (count) => `การซื้ออื่น ${count} รายการ`,
    and: '{first} และ{last}',
  },
  tiers: {
    free: {
      name: 'ฟรี',
      features: ['Zodoru Diduru ฟังก์ชันพื้นฐาน', 'โน้ต AI ทันใจ', 'ซิงก์คลาวด์แบบเรียลไทม์'],
    },
    plus: {
      badge: 'เริ่มต้น',
      features: [
        'มินิแอปไม่เกิน $2.00 ใช้ฟรี (200 ZELK)',
        'โบนัสรายปีสองเท่า +4,800 ZELK',
        'Zodoru Diduru ทุกอุปกรณ์',
        'ซิงก์คลาวด์แบบเรียลไทม์',
      ],
    },
    pro: {
      badge: '🔥 ยอดนิยม',
      features: [
        'มินิแอปไม่เกิน $5.00 ใช้ฟรี (500 ZELK)',
        'โบนัสรายปีสองเท่า +14,400 ZELK',
        'ส่งออกจาก Zodoru Diduru ไม่จำกัด',
        'คิวพิเศษและกว่า 1,200 สถานการณ์',
      ],
    },
    max: {
      badge: '👑 พรีเมียม',
      features: [
        'มินิแอปไม่เกิน $50.00 ใช้ฟรี (5,000 ZELK)',
        'โบนัสรายปีสองเท่า +48,000 ZELK',
        'บอร์ดทีมและแชต AI',
        'เซิร์ฟเวอร์เฉพาะสำหรับคุณ',
      ],
    },
    ultra: {
      badge: '⚡ สูงสุด',
      features: [
        'มินิแอปไม่เกิน $100.00 ใช้ฟรี (10,000 ZELK)',
        '⚡ โบนัสรายปีสองเท่า +96,000 ZELK',
        'ช่วยติดตั้งเซิร์ฟเวอร์ส่วนตัว',
        'ที่ปรึกษาส่วนตัว',
      ],
    },
  },
};
