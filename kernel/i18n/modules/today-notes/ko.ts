/*
 * Gives the Korean wording for searching, listing and categorising notes, with keys following the
 * type of the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * The particle 에 after ‘{q}’ has one form whatever sound the query ends in, so the sentence fits
 * varied input. A count of 5 reads “5개 더 보기”.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: '메모 검색',
    emptyTitle: '일치하는 메모가 없어요',
    emptyBody: '‘{q}’에 맞는 항목이 없어요. 다른 말로 찾거나 검색을 지워 보세요.',
    emptyAction: '검색 지우기',
    emptySearchAll: '전체에서 ‘{q}’ 검색',
    recentTitle: '최근 검색',
    recentClear: '지우기',
  },
  listMore: '{count}개 더 보기',
  listFold: '접기',
  removeTag: '태그 제거',
  highlights: '{name} · 핵심',
  keyNote: 'AI 핵심 메모',
  aiSuggestions: 'AI 제안',
  noteChatAiTitle: '메모 채팅 · AI 제안',
  categories: {
    ideas: '아이디어',
    analysis: '분석',
    coding: '코드',
    writing: '글쓰기',
    tasks: '작업',
    reads: '독서',
  },
  chatHint: '아이디어나 요약, 다음 단계를 물어보세요.',
  tooLong: {
    note: '메모는 {most}자까지만 저장할 수 있어요',
    task: '할 일은 {most}자까지만 저장할 수 있어요',
    title: '제목은 {most}자까지만 저장할 수 있어요',
  },
};
