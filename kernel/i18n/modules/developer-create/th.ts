/*
 * Thai texts for the app creation screen, including the starter ideas and the toasts shown while
 * an app is opened, built or refused for lack of credits. Placeholders keep their English names
 * inside the Thai sentences, since those names are what ties a value to its position.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * Sentences end without a full stop and clauses are parted by spaces, as is usual in Thai, so
 * those spaces do the work of punctuation and should survive edits. In focusTimer the 25 and 5
 * minutes are part of the requested app, matching the same idea in the other languages.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'เริ่มจากไอเดีย',
  selectTemplate: 'ใช้ไอเดีย “{name}”',
  nameLabel: 'ชื่อ',
  namePlaceholder: 'ตัวจับเวลาชา',
  promptLabel: 'อยากให้แอปทำอะไร',
  promptPlaceholder: 'ตัวจับเวลาสำหรับชาแต่ละชนิด มีเสียงฆ้องเมื่อครบ',
  emptyPromptToast: 'อธิบายแอปของคุณก่อน',
  promptLoadedToast: 'คำอธิบายของคุณพร้อมส่งแล้ว',
  customApp: 'แอปของฉัน',
  launchingToast: 'กำลังเปิด {name}…',
  createAction: 'สร้างแอป {cost} เครดิต',
  studioAction: 'เปิดใน “สร้าง”',
  previewAction: 'ดูตัวอย่าง',
  hostingCostExtra: 'โดย {cost} เป็นค่าโฮสต์',
  insufficientCreditsToast: 'คุณมี {current} เครดิต ต้องใช้ {needed}{extra}',
  creatingHint: 'กำลังสร้างแอปของคุณ อาจใช้เวลาหนึ่งนาที คุณออกไปได้ แอปจะสร้างต่อจนเสร็จ',
  deploySuccessToast: 'แอปของคุณพร้อมแล้ว',
  deployFailedToast: 'สร้างแอปไม่สำเร็จ จะเปิดตัวอย่างให้แทน',
  templates: {
    focusTimer: {
      name: 'จับเวลาโฟกัส',
      prompt: 'ตัวจับเวลาทำงานจดจ่อ 25 นาที พัก 5 นาที มีเสียงฆ้องและนับรอบของวันนี้',
    },
    habits: {
      name: 'นิสัยประจำวัน',
      prompt: 'รายการนิสัยประจำวันให้ติ๊ก พร้อมจำนวนวันต่อเนื่องและปฏิทินรายเดือน',
    },
    tripMoney: {
      name: 'ค่าใช้จ่ายทริป',
      prompt: 'เพื่อนร่วมทริปบันทึกว่าใครจ่ายอะไร สุดท้ายเห็นว่าใครติดใครเท่าไร',
    },
    checklist: {
      name: 'เช็กลิสต์',
      prompt: 'เช็กลิสต์สำหรับทุกเช้าที่เริ่มใหม่ทุกวัน ช่องใหญ่ และมีคำชมเมื่อทำครบ',
    },
    familyTree: {
      name: 'ผังครอบครัว',
      prompt: 'ผังครอบครัวที่มีชื่อ วันเกิด เรื่องสั้นๆ ของแต่ละคน และช่องค้นหา',
    },
    gifts: {
      name: 'ไอเดียของขวัญ',
      prompt: 'ไอเดียของขวัญของแต่ละคนพร้อมราคาและลิงก์ และของที่เคยให้แล้ว',
    },
  },
};
