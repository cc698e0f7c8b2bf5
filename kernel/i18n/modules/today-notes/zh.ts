/*
 * Carries the Simplified Chinese wording for the notes screens, keyed by the English definition's
 * type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Besides suggesting other words, emptyBody tells the user that clearing the search brings the
 * full list back, so the wording depends on that behaviour. A limit of 500 gives “笔记最多 500 字”.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: '搜索笔记',
    emptyTitle: '没有匹配的笔记',
    emptyBody: '没有找到与“{q}”相关的内容。换个说法，或清除搜索查看全部。',
    emptyAction: '清除搜索',
    emptySearchAll: '在全部内容中搜索“{q}”',
    recentTitle: '最近搜索',
    recentClear: '清除',
  },
  listMore: '再显示 {count} 项',
  listFold: '收起',
  removeTag: '移除标签',
  highlights: '{name} · 要点',
  keyNote: 'AI 重点笔记',
  aiSuggestions: 'AI 建议',
  noteChatAiTitle: '笔记聊天 · AI 建议',
  categories: {
    ideas: '灵感',
    analysis: '分析',
    coding: '代码',
    writing: '写作',
    tasks: '任务',
    reads: '阅读',
  },
  chatHint: '可以问问想法、让它总结，或聊聊下一步。',
  tooLong: {
    note: '保存失败：笔记最多 {most} 字',
    task: '保存失败：待办最多 {most} 字',
    title: '保存失败：标题最多 {most} 字',
  },
};
