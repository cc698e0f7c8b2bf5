/*
 * Thai prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // Quotes show where the title starts and stops, since Thai puts no spaces between words.
  summarizeWorkPrompt: (title) => `ช่วยสรุปและวิเคราะห์ผลงาน “${title}” อย่างละเอียด`,
  analyzeContentPrompt: 'วิเคราะห์เนื้อหาของผลงานนี้',
  defaultTitle: 'ผลงานปัจจุบัน',
  prompts: ['สรุปใจความสำคัญและจุดเด่น', 'เขียนบทวิจารณ์ที่ลึกซึ้ง', 'ต่อยอดไอเดียจากหัวข้อนี้'],
};
