/*
 * Thai labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * Direction lies in the verb before เครดิต: ใช้ for using credits, ได้รับ for receiving them.
 * pointsUnit is the bare noun.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'ความเคลื่อนไหวเครดิตล่าสุด',
  loading: 'กำลังโหลด…',
  empty: 'ยังไม่มีรายการ',
  sceneImage: 'สร้างภาพ',
  sceneMusic: 'สร้างเพลง',
  sceneComic: 'สร้างการ์ตูน',
  sceneChat: 'แชทกับผู้ช่วย',
  sceneRecharge: 'เติมเครดิต',
  sceneVipBonus: 'โบนัสสมาชิก',
  kindDebit: 'ใช้เครดิต',
  kindCredit: 'ได้รับเครดิต',
  defaultTitle: 'รายการเครดิต',
  pointsUnit: 'เครดิต',
};
