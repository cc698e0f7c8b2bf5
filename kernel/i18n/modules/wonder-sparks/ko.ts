/*
 * Korean labels and toasts for the daily ideas, covering routes, seeding the input field and the
 * pocket.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The pocket is 주머니 in kept, toastKept, toastReleased and tooLong; change the word in all four.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: '만들러 가기',
  routeDiscover: '둘러보기',
  routeInsights: '브리핑 읽기',
  routeMarket: '앱 열기',
  brief: '내용',
  toastSeeded: '아이디어를 입력창에 넣었어요. 다듬고 시작하세요',
  keep: '담아 두기',
  kept: '주머니에 있음',
  toastKept: '주머니에 담았어요',
  toastReleased: '주머니에서 뺐어요',
  undo: '실행 취소',
  almanacTitle: '오늘의 아이디어',
  almanacSub: '오늘의 세 가지, 첫 번째는 원더에 있어요',
  almanacMore: '다른 아이디어',
  almanacSheetSub: '원하는 길을 고르세요',
  capsuleToastLaunched: '계획을 만들기로 보냈어요',
  tooLong: '프롬프트가 너무 길어 주머니에 담을 수 없어요',
};
