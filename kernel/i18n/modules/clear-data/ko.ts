/*
 * Korean wording for erasing local data and resetting settings. Function entries insert counts or
 * a list, and the others are constants typed from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: '이 기기의 데이터',
  cacheDesc: '최근에 연 앱과 숨긴 작품',
  // The counter 개 works for any number, so there is no singular form to choose.
  recents: (count) => `최근에 연 앱 ${count}개`,
  hides: (count) => `숨긴 작품 ${count}개`,
  nothing: '지울 것이 없어요',
  working: '지우는 중…',
  cacheConfirm: '최근에 연 앱 기록이 지워지고, 숨긴 작품이 ‘둘러보기’에 다시 나타나요.',
  cleared: (list) => `지웠어요: ${list}`,
  returning: (list) => `다음에 열면 돌아와요: ${list}`,
  terms: '최근 검색어 지우기',
  termsDesc: '목록에서 최근에 찾은 검색어',
  termsConfirm: '목록의 검색 기록이 지워져요. 전체 검색 기록은 그대로예요.',
  again: '다시 지우기',
  traces: '좋아요와 읽음 표시 지우기',
  tracesDesc: '‘원더’의 좋아요와 팔로우, 알림의 읽음 표시',
  tracesConfirm: '‘원더’의 좋아요와 팔로우가 지워지고, 알림이 다시 안 읽음으로 보일 수 있어요.',
  receipts: '주문 번호와 접수 번호 지우기',
  receiptsDesc: '구매나 의견을 문의할 때 쓰는 번호',
  receiptsConfirm: '구매나 의견을 문의할 때 번호를 더는 알려 줄 수 없어요.',
  resetScope: (count) => `바꾼 설정 ${count}개`,
  resetNothing: '모든 설정이 기본값이에요',
  resetWorking: '초기화하는 중…',
  resetConfirm: '계정과 작품은 그대로 남아요.',
  resetList: (list) => `기본값으로 돌아가요: ${list}`,
  // Because 개 stands between number and particle, 를 and 는 stay correct whatever digit comes
  // before. (0, 2) skips the erased count.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `최근 검색어 ${cleared}개를 지웠어요. ${returning}개는 다음에 열면 돌아와요`
      : `지금은 지웠지만 최근 검색어 ${returning}개는 다음에 열면 돌아와요`,
  // 가 is fixed after 개 for the same reason: 1개가, 7개가.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `최근 검색어 ${cleared}개를 지웠어요. ${left}개가 남았으니 다시 지워 주세요`
      : `최근 검색어 ${left}개가 남았어요. 다시 지워 주세요`,
};
