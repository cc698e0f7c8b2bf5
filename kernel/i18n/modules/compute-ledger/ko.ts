/*
 * Korean labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * 사용 marks spending and 적립 marks credits received. defaultTitle uses 변동, a change in either
 * direction.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: '최근 크레딧 내역',
  loading: '불러오는 중…',
  empty: '아직 내역이 없어요',
  sceneImage: '이미지 제작',
  sceneMusic: '음악 제작',
  sceneComic: '만화 제작',
  sceneChat: '어시스턴트 채팅',
  sceneRecharge: '충전',
  sceneVipBonus: '멤버십 보너스',
  kindDebit: '크레딧 사용',
  kindCredit: '크레딧 적립',
  defaultTitle: '크레딧 변동',
  pointsUnit: '크레딧',
};
