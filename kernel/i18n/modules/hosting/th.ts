/*
 * Thai texts for the hosting choice, with cost and balance lines, badges and five plans. The
 * object is static, and the English table is imported purely as a type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Spaces here separate phrases and set off numbers, so keep them around {credits}. The yearly
 * figures are repeated in recYearlyBadge and private_yearly and need to stay equal.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'ค่าสร้าง {credits} เครดิต (~{usd})',
  balance: 'ยอดคงเหลือ: {balance}',
  title: 'ใครใช้ได้บ้าง',
  planFree: 'ฟรีตลอดไป',
  planYearly: '1,000 เครดิต/ปี',
  planMonthly: '{credits} เครดิต/เดือน',
  recFreeBadge: 'แนะนำ',
  recYearlyBadge: 'ประหยัด 90% · ~$10/ปี',
  plans: {
    shared_free: {
      name: 'สาธารณะ',
      description: 'เปิดให้ทุกคน คุณใช้ฟรีตลอดไป และได้ครึ่งหนึ่งของทุกการขายเป็นเครดิต',
    },
    private_monthly_light: {
      name: 'ส่วนตัวไลต์',
      description: 'เห็นเฉพาะคุณ กำลังประมวลผลเล็กน้อย',
    },
    private_monthly_standard: {
      name: 'ส่วนตัวมาตรฐาน',
      description: 'เฉพาะคุณ เร็วแม้ใช้งานหนัก',
    },
    private_monthly_pro: {
      name: 'ส่วนตัวโปร',
      description: 'สำหรับองค์กร มีกำลังประมวลผล AI ของตัวเอง',
    },
    private_yearly: {
      name: 'ส่วนตัวพิเศษ',
      description: 'เฉพาะคุณทั้งปี ถูกลง 90% (~$10/ปี) และเสถียรมาก',
    },
  },
};
