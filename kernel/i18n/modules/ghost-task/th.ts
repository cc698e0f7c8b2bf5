/*
 * Thai texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * The particle "ไหม" makes `confirmTitle` a question without a question mark, and "กำลัง" marks
 * each running step.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'อนุญาตขั้นตอนนี้ไหม',
  confirmDesc: 'ผู้ช่วยต้องได้รับอนุญาตจากคุณก่อนจึงจะทำต่อในแอปนี้ได้',
  deletesDesc: 'ขั้นตอนนี้จะลบข้อมูลบางอย่างในแอป',
  confirmBtn: 'อนุญาต',
  cancelBtn: 'ไม่อนุญาต',
  autoRunning: 'กำลังเริ่ม…',
  inputting: 'กำลังพิมพ์…',
  finalizing: 'กำลังแตะ…',
  sensing: 'กำลังรอแอป…',
  scrolling: 'กำลังเลื่อน…',
  verifying: 'กำลังตรวจสอบ…',
  processing: 'กำลังดำเนินการ…',
  completed: 'เสร็จแล้ว',
  switchedManual: 'คุณควบคุมเองแล้ว',
  cancelled: 'หยุดแล้ว',
  smoothFinish: 'ทำไม่สำเร็จ',
  cannotStart: 'เริ่มไม่ได้',
};
