/*
 * Supplies the Thai wording for searching one's own publications, along with recent-search, status
 * and refresh labels.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * Spaces separate the clauses in emptyBody in place of full stops. The {q} marker must stay as
 * written.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'ค้นหาในสิ่งที่คุณเผยแพร่',
  emptyTitle: 'ไม่มีรายการที่ตรงกัน',
  emptyBody: 'ไม่มีผลงานที่คุณเผยแพร่ตรงกับ “{q}” ลองใช้คำอื่น หรือล้างการค้นหาเพื่อดูทั้งหมด',
  emptyAction: 'ล้างการค้นหา',
  emptySearchAll: 'ค้นหา “{q}” ทุกที่',
  recentTitle: 'ล่าสุด',
  recentClear: 'ล้าง',
  all: 'ทั้งหมด',
  queued: 'ใกล้เผยแพร่',
  live: 'เผยแพร่แล้ว',
  shelved: 'เลิกเผยแพร่แล้ว',
  refresh: 'รีเฟรช',
  refreshing: 'กำลังรีเฟรช',
};
