/*
 * Korean labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day counter attaches directly to the number, so 12 gives 12일 남음, while the credit unit is
 * set off by a space.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: '이용 중인 구독',
  subscriptionsBtn: '구독',
  emptyTitle: '구매한 앱이나 서비스가 없어요',
  emptyHint: '앱 센터에서 앱이나 클라우드 서비스를 구매하면 여기에 표시돼요',
  daysRemaining: '{days}일 남음',
  expiresAt: '만료: {date}',
  paidAmount: '결제: {credits} 크레딧',
  openApp: '앱 열기',
  serviceLabels: {
    annual: '연간 이용권',
    customDomain: '맞춤 도메인 및 CDN',
    vectorStorage: '지식 저장 공간 확장',
    dedicatedRuntime: '전용 실행 공간',
    cloudSnapshot: '클라우드 스냅샷',
    spotlightPin: '추천 노출',
    sourceExport: '소스 코드 내보내기',
    defaultService: '클라우드 서비스',
  },
};
