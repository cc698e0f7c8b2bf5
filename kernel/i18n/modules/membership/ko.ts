/*
 * Korean texts for membership plans, prices and renewal; arguments are inserted unchanged at the
 * position Korean word order needs.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: '월간',
  yearly: '연간',
  basic: '스탠더드',
  basicBody: '만들기와 둘러보기를 바로 시작할 수 있어요',
  basicFeatures: [
    '모든 종류의 만들기 체험',
    '둘러보기와 모든 채널 이용',
    '즐겨찾기와 기기 기록이 그대로 따라와요',
  ],
  current: '이용 중',
  renews: (date: string) => `${date} 갱신`,
  upgrade: '업그레이드',
  switchToYearly: '연간으로 변경',
  switchToMonthly: '월간으로 변경',
  changeTier: '이 등급으로 변경',
  saveNote: (amount: string) => `연 ${amount} 절약`,
  // The word for "month" stands before the price, so the price string must not carry its own.
  perMonth: (price: string) => `월 ${price}`,
  savePercent: (percent: number) => `${percent}% 절약`,
  yearlyPitch: (amount: string) => `연간으로 바꾸면 최대 ${amount} 절약`,
  tierRetry: '다시 확인',
  // An empty date selects the wording that it starts after the current plan.
  starts: (date: string) => (date ? `${date} 시작` : '지금 요금제 다음에 시작'),
  runsUntil: (tier: string, date: string) =>
    `${tier} 멤버십은 ${date}에 끝나요. 그 뒤에 바꿀 수 있어요.`,
};
