/*
 * Vietnamese wording for the storage, sync and answer notes, typed from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `oversizeMarkA11y` joins cause and result: the message is too long to sync, so it is only on
 * this device. `deviceMarkA11y` gives the location without a cause, so the two are not
 * interchangeable.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'Chỉ trên thiết bị này',
  deviceMarkA11y: 'Tin nhắn này chỉ được lưu trên thiết bị này',
  oversizeMark: 'Quá dài để đồng bộ',
  oversizeMarkA11y: 'Tin nhắn này quá dài để đồng bộ và chỉ nằm trên thiết bị này',
  turnMark: 'Chỉ trên thiết bị này',
  turnMarkA11y: 'Đoạn chat này chỉ được lưu trên thiết bị này',
  turnMarkPartial: 'Một phần chỉ trên thiết bị này',
  turnMarkPartialA11y: 'Một phần đoạn chat này chỉ được lưu trên thiết bị này',
  offlineAnswer: 'Câu trả lời ngoại tuyến',
  cutAnswer: 'Câu trả lời chưa đầy đủ',
  deviceAnswer: 'Trả lời trên thiết bị này',
  unreached: 'Hiện không liên lạc được với trợ lý',
  signInFirst: 'Đăng nhập để hỏi trợ lý',
  tooManyQuestions: 'Quá nhiều câu hỏi cùng lúc. Hãy thử lại sau giây lát',
  topUp: 'Nạp tiền',
};
