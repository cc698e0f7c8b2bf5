/*
 * Thai texts for quick actions and device features, with results, prompts and failure advice.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * A space separates the problem from the advice, as in “ส่งไม่สำเร็จ ลองอีกครั้ง”, so removing it
 * would run two sentences together. describeImage is a polite request to analyse a picture in
 * detail, not a label for one.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'วันนี้คุณเช็กอินไปแล้ว',
  habitCheckinSuccess: 'เช็กอินแล้ว',
  focusSuccess: 'บันทึกเวลาโฟกัสแล้ว',
  taskSuccess: 'งานเสร็จแล้ว',
  noteFailed: 'บันทึกโน้ตลงคลาวด์ไม่สำเร็จ',
  noteSynced: 'บันทึกโน้ตลงคลาวด์แล้ว',
  confirm: 'ตกลง',
  cancel: 'ยกเลิก',
  pleaseSelect: 'เลือกตัวเลือก',
  biometricPrompt: 'ยืนยันว่าเป็นคุณ',
  biometricFallback: 'ใช้การล็อกหน้าจอ',
  signInRequired: 'เข้าสู่ระบบเพื่อดำเนินการต่อ',
  actionSubmitFailed: 'ส่งไม่สำเร็จ ลองอีกครั้ง',
  serverFormatError: 'ระบบของเรามีปัญหา ลองอีกครั้งภายหลัง',
  networkNotConnected: 'คุณออฟไลน์อยู่ ตรวจสอบการเชื่อมต่อ',
  noteTitle: 'บันทึกด่วน',
  describeImage: 'โปรดวิเคราะห์และอธิบายข้อมูลสำคัญ สิ่งที่ปรากฏ และฉากในภาพนี้อย่างละเอียด',
  alarms: 'การเตือน',
  silentAlarms: 'การเตือนแบบเงียบ',
  saveImage: 'บันทึกรูปภาพ',
};
