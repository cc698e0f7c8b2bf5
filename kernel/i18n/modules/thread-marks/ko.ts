/*
 * Korean wording for the storage, sync and answer notes, typed from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * Short marks end in clipped noun forms, while the `A11y` strings are full polite sentences; keep
 * that split when editing.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: '이 기기에만 저장됨',
  deviceMarkA11y: '이 메시지는 이 기기에만 저장되어 있어요',
  oversizeMark: '너무 길어 동기화 안 됨',
  oversizeMarkA11y: '메시지가 너무 길어 동기화되지 않고 이 기기에만 저장돼요',
  turnMark: '이 기기에만 저장됨',
  turnMarkA11y: '이 채팅은 이 기기에만 저장되어 있어요',
  turnMarkPartial: '일부는 이 기기에만 저장됨',
  turnMarkPartialA11y: '이 채팅의 일부는 이 기기에만 저장되어 있어요',
  offlineAnswer: '오프라인 답변',
  cutAnswer: '중단된 답변',
  deviceAnswer: '이 기기에서 답변',
  unreached: '지금은 어시스턴트에 연결할 수 없어요',
  signInFirst: '로그인하면 어시스턴트에게 물어볼 수 있어요',
  tooManyQuestions: '질문이 너무 많아요. 잠시 후 다시 시도해 주세요',
  topUp: '충전',
};
