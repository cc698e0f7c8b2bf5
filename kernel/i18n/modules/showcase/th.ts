import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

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
    defaultMemoItem: 'ซื้อของสดและผลไม้',
  },
};
