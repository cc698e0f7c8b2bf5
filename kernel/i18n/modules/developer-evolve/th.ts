/*
 * Supplies the Thai wording for picking an app, opening a version of it and asking for changes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Thai does not put spaces between words, so the spaces around {ver} and {id} are deliberate
 * separators. They keep an inserted Latin label readable, as in "กำลังเปิด v3: notes".
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'เลือกแอป ดูเวอร์ชันต่างๆ แล้วบอกว่าอยากเปลี่ยนอะไร',
  idLabel: 'ID แอป',
  versionLabel: 'เวอร์ชัน',
  openVersion: 'เปิดเวอร์ชัน',
  promptLabel: 'อยากเปลี่ยนอะไร',
  promptPlaceholder: 'เพิ่มสรุปรายสัปดาห์และปุ่มที่ใหญ่ขึ้น',
  evolveAction: 'ขอให้ปรับปรุง',
  invalidIdToast: 'เลือกแอปหรือใส่ ID แอปก่อน',
  latestLabel: 'ล่าสุด',
  launchingToast: 'กำลังเปิด {ver}: {id}',
  appTitleVer: 'ตัวอย่าง {ver}',
  copiedToast: 'คัดลอกลิงก์ {ver} แล้ว',
  copyFailedToast: 'คัดลอกลิงก์ไม่ได้',
  evolveInstructionPrompt: 'ปรับปรุงแอป {id}: {prompt}',
  evolvePromptLoadedToast: 'คำขอของคุณพร้อมส่งแล้ว',
  emptyPromptToast: 'บอกก่อนว่าอยากเปลี่ยนอะไร',
};
