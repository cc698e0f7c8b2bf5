/*
 * Thai showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * วัน has no separate plural, so daysUnit suits any number. กำลัง marks toastExport as still
 * running, while แล้ว marks toastChart as done.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: { holiday: 'แผนวันหยุด', ledger: 'สมุดบัญชีอัจฉริยะ', todo: 'จัดการงาน', current: 'แอปปัจจุบัน' },
  domains: {
    finance: 'การเงินและงบประมาณ',
    focus: 'บริหารเวลาและสมาธิ',
    tasks: 'งานและบันทึก',
    music: 'ดนตรีและเสียง',
    art: 'แรงบันดาลใจและทัศนศิลป์',
    calc: 'การคำนวณและเครื่องมือวิทยาศาสตร์',
  },
  evolution: {
    defaultRequirement: 'ปรับปรุงฟังก์ชันและประสบการณ์ใช้งานของแอป',
    defaultMemoItem: 'ซื้อของสดและผลไม้',
    toastChart: 'อัปเดตแดชบอร์ดสถิติแล้ว',
    toastExport: 'กำลังส่งออกรายงาน CSV...',
    daysUnit: 'วัน',
  },
};
