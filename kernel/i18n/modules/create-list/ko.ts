/*
 * Korean wording for the create list, covering failed loads, favourite removal with undo, row
 * retries and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * The counter 개 follows {count} directly, so 5 gives 5개 더 보기.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: '작품을 아직 불러오지 못했어요',
  unreadBody: '작품은 모두 그대로 있어요. 이번에만 가져오지 못했어요. 다시 시도해 주세요.',
  unreadAction: '다시 불러오기',
  unstarFailed: '즐겨찾기를 해제하지 못했어요. 다시 시도해 주세요',
  unstarUndo: '실행 취소',
  unstarRestored: '원래 자리로 돌아왔어요',
  unstarRestoreFailed: '되돌리지 못했어요. 다시 시도해 주세요',
  rowRetry: '다시 만들기',
  rowRetrying: '대기 중',
  listMore: '{count}개 더 보기',
  listFold: '접기',
};
