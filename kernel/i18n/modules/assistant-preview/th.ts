/*
 * Thai text for two sample conversations with the assistant, typed from the English table of the
 * same module.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The replies are questions even without a question mark: the final particle ไหม marks them, so no
 * punctuation needs to be added.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'ทำตัวจับเวลาโพโมโดโรให้หน่อย จะได้ทำงานอย่างมีสมาธิ',
  pomodoroReply:
    'แบบนี้ดีไหม: โฟกัส 25 นาที พัก 5 นาที และพักยาวขึ้นหลังครบสี่รอบ อยากให้มีเสียงเตือนทุกครั้งที่จบรอบไหม',
  pomodoroTitle: 'ตัวจับเวลาโพโมโดโร',
  pomodoroSnippet: 'โฟกัส 25 นาที แล้วพักสั้นๆ',
  cyberJazzPrompt: 'แต่งเพลงไซเบอร์แจ๊สสำหรับขับรถตอนดึก',
  cyberJazzReply: 'จังหวะสวิงช้าๆ เบสอุ่นๆ กับทรัมเป็ตเสียงนุ่มบนซินธ์เบาๆ ให้เพิ่มเสียงร้องไหม',
  cyberJazzTitle: 'ไซเบอร์แจ๊สยามค่ำคืน',
  cyberJazzSnippet: 'จังหวะช้า เบสอุ่น และทรัมเป็ตเสียงนุ่ม',
  example: 'ตัวอย่าง',
};
