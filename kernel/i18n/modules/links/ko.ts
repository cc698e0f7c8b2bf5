/*
 * Korean messages, in polite 요 style, for payment results, returning and unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: '결제가 완료되었어요',
  checkingOrder: '주문을 아직 확인하고 있어요',
  returnedApp: 'Orvanta로 돌아왔어요',
  contentAway: '지금은 이 콘텐츠를 열 수 없어요',
};
