/*
 * Supplies Thai messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * clearedThisRun ties the possible return to reopening the app.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'ล้างการค้นหาล่าสุดแล้ว',
  clearedThisRun: 'ล้างแล้วชั่วคราว อาจกลับมาอีกเมื่อเปิดแอปใหม่',
  clearMissed: 'ล้างการค้นหาล่าสุดไม่สำเร็จ',
  undo: 'เลิกทำ',
  undoMissed: 'นำกลับมาไม่สำเร็จ',
};
