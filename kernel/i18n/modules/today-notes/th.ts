/*
 * Provides the Thai wording for the notes screens, under keys shaped by the English definition,
 * which is imported as a type only.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Thai writes no full stop, so the space after “{q}” in emptyBody and the one after
 * “บันทึกไม่สำเร็จ” mark where one statement ends and the next begins; removing them runs the two
 * together. A count of 5 gives “แสดงอีก 5 รายการ”.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'ค้นหาในโน้ตของคุณ',
    emptyTitle: 'ไม่มีโน้ตที่ตรงกัน',
    emptyBody: 'ไม่มีอะไรตรงกับ “{q}” ลองใช้คำอื่น หรือล้างการค้นหา',
    emptyAction: 'ล้างการค้นหา',
    emptySearchAll: 'ค้นหา “{q}” ทุกที่',
    recentTitle: 'การค้นหาล่าสุด',
    recentClear: 'ล้าง',
  },
  listMore: 'แสดงอีก {count} รายการ',
  listFold: 'ย่อ',
  removeTag: 'เอาแท็กออก',
  highlights: '{name} · ประเด็นสำคัญ',
  keyNote: 'โน้ตสำคัญจาก AI',
  aiSuggestions: 'คำแนะนำจาก AI',
  noteChatAiTitle: 'แชทเรื่องโน้ต · คำแนะนำจาก AI',
  categories: {
    ideas: 'ไอเดีย',
    analysis: 'วิเคราะห์',
    coding: 'โค้ด',
    writing: 'งานเขียน',
    tasks: 'งาน',
    reads: 'การอ่าน',
  },
  chatHint: 'ขอไอเดีย สรุป หรือขั้นตอนถัดไปได้เลย',
  tooLong: {
    note: 'บันทึกไม่สำเร็จ โน้ตยาวได้ไม่เกิน {most} ตัวอักษร',
    task: 'บันทึกไม่สำเร็จ รายการยาวได้ไม่เกิน {most} ตัวอักษร',
    title: 'บันทึกไม่สำเร็จ ชื่อเรื่องยาวได้ไม่เกิน {most} ตัวอักษร',
  },
};
