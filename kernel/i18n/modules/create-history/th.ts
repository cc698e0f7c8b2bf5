/*
 * Thai wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * Thai counts with a classifier, so {count} is followed by "ชิ้น" and the two stay together.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'ทั้งหมด',
  running: 'กำลังทำ',
  done: 'เสร็จแล้ว',
  failed: 'ไม่สำเร็จ',
  allLoaded: 'แสดงผลงานครบทั้ง {count} ชิ้นแล้ว',
  searchPlaceholder: 'ค้นหาผลงานของคุณ',
  searchEmptyTitle: 'ไม่พบผลงานที่ตรงกัน',
  searchEmptyBody: 'ไม่มีผลงานที่ตรงกับ “{q}” ลองใช้คำอื่นหรือล้างการค้นหา',
  searchEmptyAction: 'ล้างการค้นหา',
  searchEverywhere: 'ค้นหา “{q}” ทุกที่',
  recentTitle: 'การค้นหาล่าสุด',
  recentClear: 'ล้าง',
};
