/*
 * Provides the Thai text for counters, helper roles, the task prompt and starter plans, in the
 * structure of the English table. Thai writes words without spaces between them, so the spaces
 * that do appear separate phrases or set off a slot.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * Done 2 and all 5 give "เสร็จ 2 จาก 5"; the spaces around the slots keep digits clear of the
 * letters. pendingTag ยังไม่เสร็จ contains doneTag เสร็จ, so a substring test would take an open
 * step for a finished one. Prompt sentences end without a full stop, as is normal in Thai.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: 'เสร็จ {done} จาก {all}',
    tasksMeta: 'เสร็จ {done} จาก {all}',
    stepTasks: 'สิ่งที่ต้องทำ',
    stepTovraneActive: 'วางแผนแล้ว {count}',
    stepAgentAnalysis: 'วางแผนสักรายการ',
    stepSecondBrain: 'เขียนรายงาน',
  },
  team: {
    visual: {
      name: 'นักวาดภาพ',
      role: 'เปลี่ยนไอเดียเป็นภาพ',
    },
    aesthetic: {
      name: 'ที่ปรึกษาด้านดีไซน์',
      role: 'ดูแลรูปแบบและสไตล์',
    },
    dev: {
      name: 'นักสร้างแอป',
      role: 'เปลี่ยนแผนเป็นแอป',
    },
    writer: {
      name: 'นักเขียน',
      role: 'หาคำที่ใช่',
    },
    analyst: {
      name: 'นักค้นคว้า',
      role: 'เปรียบเทียบ ตรวจสอบ และสรุป',
    },
    general: {
      name: 'ผู้จัดระเบียบ',
      role: 'ทำให้งานเดินหน้า',
    },
  },
  seed: {
    header: 'ช่วยฉันทำรายการนี้ให้เสร็จ',
    taskName: 'สิ่งที่ต้องทำ: {title}',
    taskDetail: 'รายละเอียด: {body}',
    assignedAgent: 'เอเจนต์: {agent}',
    planSection: 'แผน:\n{plan}',
    footer: 'เริ่มจากขั้นตอนแรกที่ยังไม่เสร็จ แล้วถามฉันถ้าต้องการอะไร',
    doneTag: 'เสร็จ',
    pendingTag: 'ยังไม่เสร็จ',
    noSteps: 'ยังไม่มีแผน ช่วยเสนอขั้นตอนก่อน',
  },
  steps: {
    visual: ['รวบรวมภาพที่ชอบสามภาพ', 'เลือกสีและขนาด', 'ทำฉบับร่างใน “สร้าง”'],
    aesthetic: ['ดูตัวอย่างดีๆ สองชิ้น', 'จดว่าดีตรงไหน', 'ลองกับดีไซน์ของคุณ'],
    collaboration: ['จดว่ามีใครร่วมบ้าง', 'ตกลงวันกัน', 'ส่งสรุปสั้นๆ ให้ทุกคน'],
    reads: ['เลือกบทที่จะอ่าน', 'อ่านโดยไม่ใช้โทรศัพท์', 'จดความคิดสามข้อ'],
    coding: ['จดว่าต้องทำอะไรได้บ้าง', 'สร้างเวอร์ชันที่เล็กที่สุด', 'ลองใช้แล้วแก้ที่ผิด'],
    general: ['จดว่า “{title}” ต้องใช้อะไร', 'เริ่มจากส่วนที่เล็กที่สุด', 'ดูว่าเหลืออะไรอีก'],
  },
};
