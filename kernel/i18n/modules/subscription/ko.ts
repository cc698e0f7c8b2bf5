/*
 * Korean texts for managing a store subscription and for store-opening failures.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: '구독 관리',
  manageHint: '변경과 해지는 스토어에서 할 수 있어요',
  manageFailed: '구독이 이 기기의 스토어에 없어요. 구매한 곳에서 관리해 주세요',
  manageFailedCopied: '스토어가 열리지 않았어요. 주소를 복사했으니 브라우저에서 열어 주세요',
  // The address follows a colon at the end, so no Korean particle has to attach to it.
  manageFailedAt: (address: string) =>
    `스토어가 열리지 않았어요. 다음 주소로 이동해 주세요: ${address}`,
  cancelFirst: '먼저 구독 해지',
  deleteKeepsSubscription:
    '계정을 삭제해도 스토어 구독은 끝나지 않아요. 스토어에서 해지하지 않으면 계속 결제돼요.',
};
