/*
 * Carries the Traditional Chinese wording for the notes screens, keyed by the English definition's
 * type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Corner brackets mark off the query, unlike the curly quotes in the Simplified text, so copying
 * strings between the two needs more than converting characters. A count of 5 gives “再顯示 5 項”.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: '搜尋筆記',
    emptyTitle: '沒有符合的筆記',
    emptyBody: '找不到與「{q}」相關的內容。換個說法，或清除搜尋以查看全部。',
    emptyAction: '清除搜尋',
    emptySearchAll: '在所有內容中搜尋「{q}」',
    recentTitle: '最近搜尋',
    recentClear: '清除',
  },
  listMore: '再顯示 {count} 項',
  listFold: '收合',
  removeTag: '移除標籤',
  highlights: '{name} · 重點',
  keyNote: 'AI 重點筆記',
  aiSuggestions: 'AI 建議',
  noteChatAiTitle: '筆記聊天 · AI 建議',
  categories: {
    ideas: '靈感',
    analysis: '分析',
    coding: '程式碼',
    writing: '寫作',
    tasks: '任務',
    reads: '閱讀',
  },
  chatHint: '可以問問想法、請它摘要，或聊聊下一步。',
  tooLong: {
    note: '儲存失敗：筆記最多 {most} 字',
    task: '儲存失敗：待辦最多 {most} 字',
    title: '儲存失敗：標題最多 {most} 字',
  },
};
