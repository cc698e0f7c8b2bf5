/*
 * Holds the Japanese wording for the notes screens, keyed like the English definition, which is
 * imported for its type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Counters sit directly against the placeholder: a count of 5 gives “さらに5件表示”. Keep 件 and the
 * braces together when rewording, since no spaces separate them.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'メモを検索',
    emptyTitle: '一致するメモがありません',
    emptyBody: '「{q}」に一致するものはありません。別の言葉で試すか、検索をクリアしてください。',
    emptyAction: '検索をクリア',
    emptySearchAll: 'すべてから「{q}」を検索',
    recentTitle: '最近の検索',
    recentClear: 'クリア',
  },
  listMore: 'さらに{count}件表示',
  listFold: '折りたたむ',
  removeTag: 'タグを外す',
  highlights: '{name} · 要点',
  keyNote: 'AI の重要メモ',
  aiSuggestions: 'AI の提案',
  noteChatAiTitle: 'メモのチャット · AI の提案',
  categories: {
    ideas: 'アイデア',
    analysis: '分析',
    coding: 'コード',
    writing: '文章',
    tasks: 'タスク',
    reads: '読書',
  },
  chatHint: 'アイデアや要約、次の一歩を聞いてみましょう。',
  tooLong: {
    note: 'メモは {most} 文字までのため、保存できませんでした',
    task: 'ToDoは {most} 文字までのため、保存できませんでした',
    title: 'タイトルは {most} 文字までのため、保存できませんでした',
  },
};
