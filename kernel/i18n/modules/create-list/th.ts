/*
 * Thai wording for the create list, covering failed loads, star removal with undo, row retries and
 * folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * The spaces around {count} are part of the text: 5 gives แสดงอีก 5 รายการ.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'ยังโหลดผลงานของคุณไม่ได้',
  unreadBody: 'ผลงานยังอยู่ครบ แค่ครั้งนี้ดึงข้อมูลไม่ได้ โปรดลองอีกครั้ง',
  unreadAction: 'โหลดอีกครั้ง',
  unstarFailed: 'นำดาวออกไม่สำเร็จ โปรดลองอีกครั้ง',
  unstarUndo: 'เลิกทำ',
  unstarRestored: 'กลับไปอยู่ที่เดิมแล้ว',
  unstarRestoreFailed: 'นำกลับมาไม่สำเร็จ โปรดลองอีกครั้ง',
  rowRetry: 'ทำใหม่',
  rowRetrying: 'กำลังเข้าคิว',
  listMore: 'แสดงอีก {count} รายการ',
  listFold: 'ย่อ',
};
