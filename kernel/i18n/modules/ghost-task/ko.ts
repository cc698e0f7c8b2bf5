/*
 * Korean texts for approving an assistant's step in an app, then showing its progress and outcome.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Ongoing steps end in "중…"; outcomes and descriptions use the polite "요" ending.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: '이 작업을 허용할까요?',
  confirmDesc: '어시스턴트가 이 앱에서 계속하려면 허용이 필요해요.',
  deletesDesc: '앱에 있는 항목이 삭제돼요.',
  confirmBtn: '허용',
  cancelBtn: '허용 안 함',
  autoRunning: '시작하는 중…',
  inputting: '입력하는 중…',
  finalizing: '누르는 중…',
  sensing: '앱 응답을 기다리는 중…',
  scrolling: '스크롤하는 중…',
  verifying: '확인하는 중…',
  processing: '작업 중…',
  completed: '완료했어요',
  switchedManual: '직접 조작하고 있어요',
  cancelled: '중지했어요',
  smoothFinish: '완료하지 못했어요',
  cannotStart: '시작하지 못했어요',
};
