/*
 * Korean text for the credit history, its empty state and its clearing prompts, in a polite
 * conversational tone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * 분 and 시간 follow {count} without a space, so 5 gives '5분 전'. One noun form serves both credits
 * and credit.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: '크레딧 내역',
  allApps: '모든 앱',
  filter: '앱 하나만 보기',
  defaultApp: '앱',
  appRefine: '앱 개선',
  payPerUse: '사용한 만큼',
  credits: '크레딧',
  credit: '크레딧',
  promptPrefix: '질문:',
  justNow: '방금',
  minutesAgo: '{count}분 전',
  hoursAgo: '{count}시간 전',
  expired: '만료됨',
  validUntil: '{date}까지 ({days}일)',
  spent: '사용한 크레딧',
  refines: '앱 개선',
  apps: '앱',
  emptyTitle: '아직 사용 내역이 없어요',
  emptyBody: '크레딧을 쓴 내역이 모두 여기에 표시돼요.',
  clear: '지우기',
  clearTitle: '전체 내역을 지울까요?',
  clearOneTitle: '{name} 내역을 지울까요?',
  clearBody: '이 기기에서만 사라지고 잔액은 그대로예요.',
  prices: '사용한 만큼 결제 · 요금 보기',
};
