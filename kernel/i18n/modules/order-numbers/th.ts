/*
 * Supplies the Thai wording for order references, copy prompts and payment outcomes, typed against
 * the English table. Fixed phrases are plain strings, while phrases with live values are functions
 * returning finished text.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · คำสั่งซื้อ ${reference}`,
  // Repeats the withRef wording and adds the copied mark, so a change to one has to be made in
  // both.
  withRefCopied: (text, reference) => `${text} · คำสั่งซื้อ ${reference} (คัดลอกแล้ว)`,
  lastOrder: 'คำสั่งซื้อล่าสุด',
  lastOrderAt: (when) => `${when} · แตะเพื่อคัดลอกหมายเลขคำสั่งซื้อ`,
  // An empty time drops its separator as well, leaving just the name and the prompt.
  lastOrderOf: (name, when) =>
    when ? `${name} · ${when} · แตะเพื่อคัดลอกหมายเลขคำสั่งซื้อ` : `${name} · แตะเพื่อคัดลอกหมายเลขคำสั่งซื้อ`,
  lastOrderHint: 'แตะเพื่อคัดลอกหมายเลขคำสั่งซื้อ และแจ้งหมายเลขนี้เมื่อสอบถามเรื่องการซื้อ',
  lastOrderCopied: 'คัดลอกหมายเลขคำสั่งซื้อแล้ว',
  lastOrderCopy: 'คัดลอก',
  historyCount: (count) => `อุปกรณ์นี้เก็บหมายเลขคำสั่งซื้อล่าสุด ${count} รายการ`,
  historyHint: 'แตะที่รายการเพื่อคัดลอกหมายเลขคำสั่งซื้อ',
  // Reference 'A1' without a time gives 'คำสั่งซื้อ A1', with no trailing dot.
  orderRefLine: (reference, when) =>
    when ? `คำสั่งซื้อ ${reference} · ${when}` : `คำสั่งซื้อ ${reference}`,
  // Expects a finished line, such as one from orderRefLine.
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'คัดลอกหมายเลขคำสั่งซื้อทั้งหมด',
  historyTaken: (count) => `คัดลอกหมายเลขคำสั่งซื้อ ${count} รายการแล้ว`,
  historyTakeFailed: 'คัดลอกไม่สำเร็จ แตะที่รายการเพื่อคัดลอกทีละหมายเลข',
  landedCredits: (amount, unit) => `เพิ่ม ${amount} ${unit} แล้ว`,
  landedTier: (tier) => `${tier} ใช้งานได้แล้ว`,
  paidNotYours: 'ชำระเงินสำเร็จ รายการนี้เป็นของบัญชีที่คุณเข้าสู่ระบบก่อนหน้านี้',
  paidAsGuest: 'คุณจ่ายเงินก่อนเข้าสู่ระบบ ออกจากระบบเพื่อใช้งาน',
  paidElsewhere: 'ชำระเงินสำเร็จ รายการนี้เป็นของบัญชีที่สั่งซื้อ',
};
