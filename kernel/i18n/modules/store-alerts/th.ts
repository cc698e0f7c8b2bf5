/*
 * Thai titles and messages for store purchase problems, with spaces rather than full stops
 * separating the sentences.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * Spaces set {service} and {code} off from the Thai words, which are otherwise written without
 * gaps.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'เป็นของคุณอยู่แล้ว',
  alreadyOwnedMsg: 'คุณเคยซื้อรายการนี้จากสโตร์แล้ว กู้คืนการซื้อเพื่อใช้ที่นี่',
  skuNotFoundTitle: 'ไม่พร้อมให้บริการ',
  skuNotFoundMsg: 'ตอนนี้สโตร์ไม่มีรายการนี้ ลองใหม่ภายหลัง',
  switchedAntomTitle: 'ชำระผ่านสโตร์ที่นี่ไม่ได้',
  switchedAntomMsg: 'คุณชำระด้วยบัตรหรือวอลเล็ตแทนได้',
  serviceUnavailableTitle: '{service} ไม่พร้อมให้บริการ',
  serviceUnavailableMsg: '{service} ทำรายการไม่สำเร็จ ({code}) ลองใหม่ภายหลัง',
  okBtn: 'ตกลง',
};
