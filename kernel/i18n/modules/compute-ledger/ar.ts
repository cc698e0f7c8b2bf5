/*
 * Arabic labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * kindDebit and kindCredit share the noun رصيد and differ only in the adjective, used against
 * added, so that word carries the direction.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'آخر حركات الرصيد',
  loading: 'جارٍ التحميل…',
  empty: 'لا توجد حركات بعد',
  sceneImage: 'إنشاء صورة',
  sceneMusic: 'إنشاء موسيقى',
  sceneComic: 'إنشاء قصة مصورة',
  sceneChat: 'محادثة مع المساعد',
  sceneRecharge: 'شحن الرصيد',
  sceneVipBonus: 'مكافأة العضوية',
  kindDebit: 'رصيد مستخدم',
  kindCredit: 'رصيد مضاف',
  defaultTitle: 'حركة رصيد',
  pointsUnit: 'رصيد',
};
