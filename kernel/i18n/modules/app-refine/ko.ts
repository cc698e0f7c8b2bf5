/*
 * Korean wording for improving an app in exchange for credits, covering the request, its price,
 * the outcome and the way back.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * The shortfall message puts the balance in brackets: cost 30 and balance 12 give 30 크레딧이 필요해요 (잔액
 * 12). Particles follow the fixed noun 크레딧, so they suit any number.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: '이 앱',
  ownerBadge: '내 앱',
  balance: '{credits} 크레딧',
  placeholder: '어떤 점이 더 좋아지면 좋을까요?',
  submitBtn: '{cost} 크레딧으로 개선하기',
  resetBtn: '원래대로',
  resetA11y: '원래 앱으로 되돌리기',
  defaultPrompt: '모던한 스타일과 AI 팁 추가',
  addTag: '추가: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: '{cost} 크레딧이 필요해요 (잔액 {balance})',
  deductedToast: '{cost} 크레딧을 사용했어요',
  refinementSubmitted: '방금 이 앱을 개선했어요: {prompt}',
  evolvedToast: '앱이 개선되었어요',
  resetSuccessToast: '원래 앱으로 되돌렸어요',
  directExecute: '바로 실행',
  clearBtn: '지우기',
  notedToast:
    '아직 만들 수 없어 앱에 적어 두기만 했어요. 크레딧은 쓰지 않았어요. 추가할 수 있는 것: {features}.',
};
