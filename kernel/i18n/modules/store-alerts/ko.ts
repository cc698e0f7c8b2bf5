/*
 * Korean titles and messages for store purchase problems, in a polite conversational tone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * The particle after {service} in the message does not depend on the preceding sound, so it fits
 * names of any ending.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: '이미 구매했어요',
  alreadyOwnedMsg: '스토어에서 이미 구매한 상품이에요. 구매를 복원하면 여기서 쓸 수 있어요.',
  skuNotFoundTitle: '이용할 수 없어요',
  skuNotFoundMsg: '지금은 스토어에서 제공하지 않는 상품이에요. 나중에 다시 시도해 주세요.',
  switchedAntomTitle: '여기서는 스토어 결제를 쓸 수 없어요',
  switchedAntomMsg: '대신 카드나 간편결제로 결제할 수 있어요.',
  serviceUnavailableTitle: '{service} 이용이 어려워요',
  serviceUnavailableMsg: '{service}에서 처리를 마치지 못했어요({code}). 나중에 다시 시도해 주세요.',
  okBtn: '확인',
};
