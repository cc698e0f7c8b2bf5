/*
 * Thai texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Spaces separate clauses in emptyBody, since Thai needs no full stop; รายการ stays the same for
 * any count.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'ค้นหาในช่องนี้',
  emptyTitle: 'ไม่พบผลลัพธ์ในช่องนี้',
  emptyBody: 'ไม่มีอะไรตรงกับ “{q}” ลองใช้คำอื่น หรือล้างการค้นหาเพื่อดูทั้งช่อง',
  emptyAction: 'ล้างการค้นหา',
  resultSub: 'พบ {count} รายการ',
  recentTitle: 'ล่าสุด',
  recentClear: 'ล้าง',
  emptyAllContent: 'ค้นหา “{q}” ในเนื้อหาทั้งหมด',
  resultOne: 'พบ 1 รายการ',
};
