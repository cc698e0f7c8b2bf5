/*
 * Thai wording for the storage, sync and answer notes, typed from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `tooManyQuestions` speaks of asking too often and asks for a later retry, whereas `unreached`
 * says the assistant cannot be contacted. They describe different causes, so neither text can
 * replace the other.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'อยู่ในอุปกรณ์นี้เท่านั้น',
  deviceMarkA11y: 'ข้อความนี้บันทึกไว้ในอุปกรณ์นี้เท่านั้น',
  oversizeMark: 'ยาวเกินกว่าจะซิงค์',
  oversizeMarkA11y: 'ข้อความนี้ยาวเกินกว่าจะซิงค์และอยู่ในอุปกรณ์นี้เท่านั้น',
  turnMark: 'อยู่ในอุปกรณ์นี้เท่านั้น',
  turnMarkA11y: 'แชทนี้บันทึกไว้ในอุปกรณ์นี้เท่านั้น',
  turnMarkPartial: 'บางส่วนอยู่ในอุปกรณ์นี้เท่านั้น',
  turnMarkPartialA11y: 'บางส่วนของแชทนี้บันทึกไว้ในอุปกรณ์นี้เท่านั้น',
  offlineAnswer: 'คำตอบแบบออฟไลน์',
  cutAnswer: 'คำตอบไม่ครบ',
  deviceAnswer: 'ตอบจากอุปกรณ์นี้',
  unreached: 'ตอนนี้ติดต่อผู้ช่วยไม่ได้',
  signInFirst: 'เข้าสู่ระบบเพื่อถามผู้ช่วย',
  tooManyQuestions: 'ถามถี่เกินไป โปรดลองอีกครั้งในอีกสักครู่',
  topUp: 'เติมเงิน',
};
