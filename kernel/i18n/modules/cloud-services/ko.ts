/*
 * Offers the Korean texts for the cloud services sheet, with its price periods and services
 * grouped under the English keys. Only the values are language-specific; the type annotation ties
 * the structure to the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The particles 의 and 에 after {app} and {service} keep one form whatever sound comes before them,
 * so any name fits. A particle such as 을 or 를 would depend on the inserted word.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: '클라우드 서비스',
  availableBalance: '사용 가능 잔액',
  discountTag: '회원가',
  btnOrder: '주문',
  btnOrdering: '주문 중…',
  confirmTitle: '이 서비스를 주문할까요?',
  confirmBody: '‘{app}’의 {service}에 {cost} 크레딧이 들어요.',
  ordered: '{service} 주문 완료',
  orderFailed: '주문하지 못했어요. 잠시 후 다시 시도해 주세요',
  period: {
    yearly: '/년',
    monthly: '/월',
    days: '/7일',
    per_use: '/회',
  },
  services: {
    custom_domain: {
      title: '맞춤 도메인 및 CDN',
      desc: '내 도메인을 연결해요. 전용 인증서와 빠른 전송이 포함돼요',
    },
    vector_storage: {
      title: '지식 저장 공간 100 MB',
      desc: 'PDF와 문서 지식 베이스의 공간을 늘려요',
    },
    dedicated_runtime: {
      title: '전용 고속 실행 공간',
      desc: '기다리지 않고 바로 실행돼요',
    },
    cloud_snapshot: {
      title: '클라우드 스냅샷 및 동기화',
      desc: '암호화 백업을 여러 기기에 동기화하고 언제든 되돌려요',
    },
    spotlight_pin: {
      title: '앱 센터 추천 노출(7일)',
      desc: '앱 센터 첫 화면에 7일 동안 보여요',
    },
    source_export: {
      title: '소스 코드 및 컨테이너 내보내기',
      desc: '웹 소스 코드 전체와 Docker 컨테이너를 내보내요',
    },
  },
};
