/*
 * Thai wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * A space, not a full stop, separates the two sentences of emptyBody, as is usual in Thai.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'ค้นหาฉบับร่างของคุณ',
  emptyTitle: 'ไม่มีฉบับร่างที่ตรงกัน',
  emptyBody: 'ไม่มีฉบับร่างที่ตรงกับ “{q}” ลองใช้คำอื่นหรือล้างการค้นหา',
  emptyAction: 'ล้างการค้นหา',
  emptySearchAll: 'ค้นหา “{q}” ทุกที่',
  recentTitle: 'การค้นหาล่าสุด',
  recentClear: 'ล้าง',
};
