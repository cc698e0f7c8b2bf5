/*
 * Supplies the Korean wording for sign-in, payment progress, restored purchases and tier perks.
 * Fixed texts are strings, and arrow functions fill in a count, tier, channel or list of names.
 * Each call stands alone, with no state carried between messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Keys must stay as they are in the shared shape; just the values are Korean.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: '로그인하고 크레딧 확인',
    guestBody:
      '크레딧 잔액과 멤버십은 계정을 따라가요. 가격은 누구나 볼 수 있고, 로그인하면 여기에 내 잔액이 표시돼요.',
    guestAction: '로그인',
    elsewhereTitle: '이 구매는 스토어 버전에서',
    elsewhereBody:
      'App Store 또는 Google Play 버전에서 결제해 주세요. 구매 내용은 같은 계정에 반영되고 멤버십과 크레딧도 그대로 이어져요.',
  },
  hold: {
    current: '현재 요금제',
    holding: '이미 이용 중인 요금제예요',
    signIn: '로그인하고 계속',
    webPayPrefix: '안전 결제 열기',
    webOpening: '안전 결제를 준비하는 중…',
    webOpened: '결제 페이지를 열었어요. 결제한 뒤 여기로 돌아와 확인하세요',
    webVerify: '결제 완료 · 확인하기',
    webVerifying: '확인 중…',
    webPending: '아직 반영되지 않았어요. 결제를 마친 뒤 다시 확인하세요',
    storePending: '스토어에서 확인하는 중이에요. 반영되면 영수증을 보내 드려요',
    webOpenFailed: '결제 페이지가 열리지 않았어요. 다시 눌러 보세요',
    // A label with a colon avoids a particle after the channel, whose form would depend on the
    // final sound of the name.
    paidVia: (channel) => `결제 수단: ${channel}`,
    close: '닫기',
    closeSettling: '창 닫기, 결제는 계속돼요',
    settlingOnClose: '결제가 아직 진행 중이에요. 반영되면 영수증을 보내 드려요',
    settlingHold: '결제 진행 중 — 끝나면 다시 사용할 수 있어요',
  },
  restore: {
    // The counter '건' does not change with number, so 1 gives '구매 1건을 복원했어요' and 6 changes just
    // the digit.
    done: (count) => `구매 ${count}건을 복원했어요`,
    // Ending on the names after a colon again spares the choice between '을' and '를'.
    doneNamed: (names) => `복원 완료: ${names}`,
    // Opens with the account used before, so the user sees that the purchases are not on the
    // current one.
    doneNotYours: (count) => `이전에 로그인했던 계정에 구매 ${count}건을 복원했어요`,
    doneNamedNotYours: (names) => `이전에 로그인했던 계정에 복원 완료: ${names}`,
    membership: (tier) => `${tier} 멤버십`,
    // Packs take the counter '개', unlike the '건' used for purchases: 2 gives '크레딧 팩 2개'.
    packs: (count) => `크레딧 팩 ${count}개`,
    others: (count) => `다른 구매 ${count}건`,
    and: '{first} 및 {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru AI 심층 추론과 즉시 이미지 생성',
    '멀티모달 에이전트 협업과 자동화',
    '4K/8K 내보내기와 초장문 컨텍스트',
    '크레딧 무기한, 즉시 반영',
  ],
  tiers: {
    free: {
      name: '무료',
      features: ['Zodoru Diduru 기본 기능', 'AI 스마트 메모', '기본 클라우드 실시간 동기화'],
    },
    plus: {
      badge: '입문',
      features: [
        '$2.00 이하 미니앱 무료 (200 ZELK)',
        '연간 2배 보너스 +4,800 ZELK',
        '모든 기기에서 Zodoru Diduru',
        '기본 클라우드 실시간 동기화',
      ],
    },
    pro: {
      badge: '🔥 인기',
      features: [
        '$5.00 이하 미니앱 무료 (500 ZELK)',
        '연간 2배 보너스 +14,400 ZELK',
        'Zodoru Diduru 무제한 내보내기',
        '우선 처리와 1,200개 이상의 시나리오',
      ],
    },
    max: {
      badge: '👑 플래그십',
      features: [
        '$50.00 이하 미니앱 무료 (5,000 ZELK)',
        '연간 2배 보너스 +48,000 ZELK',
        '팀 보드와 AI 메시지',
        '전용 고우선순위 노드',
      ],
    },
    ultra: {
      badge: '⚡ 최상위',
      features: [
        '$100.00 이하 미니앱 무료 (10,000 ZELK)',
        '⚡ 연간 2배 보너스 +96,000 ZELK',
        '전용 노드 구축 지원',
        '1:1 전담 매니저',
      ],
    },
  },
};
