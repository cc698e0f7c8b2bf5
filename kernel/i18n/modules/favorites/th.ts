/*
 * Thai wording for a searchable favourites view, with messages for searches without a match and
 * for empty lists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * The quote marks around {q} show where the search words begin and end, which Thai spacing alone
 * would leave unclear.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'ค้นหาในรายการโปรด',
  emptyTitle: 'ไม่มีรายการที่ตรงกับคำนี้',
  emptyBody: 'ไม่มีอะไรตรงกับ “{q}” ที่นี่ ลองใช้คำอื่น หรือล้างการค้นหาเพื่อดูทั้งหมด',
  emptyAction: 'ล้างการค้นหา',
  emptySearchAll: 'ค้นหา “{q}” ทุกที่',
  recentTitle: 'ล่าสุด',
  recentClear: 'ล้าง',
  goDiscover: 'ไปที่ “สำรวจ”',
  starsEmptyTitle: 'ยังไม่ได้บันทึกอะไร',
  starsEmptyBody: 'แอปและผลงานที่คุณบันทึกจะแสดงที่นี่',
  recentEmptyTitle: 'ยังไม่ได้เปิดแอปใด',
  recentEmptyBody: 'แอปที่คุณเปิดจะแสดงที่นี่',
  backToStars: 'ดูรายการโปรด',
  worksEmptyTitle: 'ยังไม่มีผลงานโปรด',
  worksEmptyBody: 'เพิ่มผลงานลงในรายการโปรด แล้วจะแสดงที่นี่',
  goWorks: 'ดูผลงานของคุณ',
  onlyOwnWorks: 'ตอนนี้คุณบันทึกไว้เฉพาะผลงานของคุณเอง',
};
