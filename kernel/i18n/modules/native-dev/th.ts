/*
 * Thai texts for the screen that tracks an app from design to publishing and then offers to open
 * it. The table has no logic of its own.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * stopwatchDoneTotal puts {sec} between the word for the total and the unit, so 42 seconds reads
 * 'รวม 42 วิ'. The same short unit stands alone in secondsUnit.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'แอปใหม่ของคุณ',
  statusDeveloping: 'กำลังสร้าง',
  statusReady: 'พร้อมแล้ว',
  statusFailed: 'ยังไม่เสร็จ',
  cloudDeploying: 'กำลังสร้างแอปของคุณ',
  readyPulling: 'แอปของคุณพร้อมเปิดแล้ว',
  failedHint: 'สร้างแอปนี้ไม่สำเร็จ ลองสร้างใหม่อีกครั้ง',
  step1: 'ออกแบบ',
  step2: 'เขียนโค้ด',
  step3: 'ทดสอบ',
  step4: 'เผยแพร่',
  deployDoneTitle: 'เสร็จเรียบร้อย',
  stopwatchLiveTitle: 'เวลาที่ผ่านไป',
  stopwatchDoneTitle: 'เวลาที่ใช้',
  stopwatchDoneTotal: 'รวม {sec} วิ',
  secondsUnit: 'วิ',
  deployPendingDesc: 'เกือบทั้งหมดทำงานอัตโนมัติ',
  deployDoneDesc: 'สร้างและทดสอบเรียบร้อยแล้ว',
  launchBtnReady: 'เปิดแอป',
  launchTipReadyPrompt: 'อีกสักครู่แอปจะเปิดเองด้วย',
  launchWaitingHint: 'คุณออกจากหน้านี้ได้ แอปจะยังคงถูกสร้างต่อไป',
  btnBackHistory: 'กลับ',
  btnExplore: 'สำรวจ',
};
