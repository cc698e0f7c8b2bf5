/*
 * Holds the Korean assistant texts as typed data. The prompt strings use the formal ending for
 * statements, while most of the interface sentences use the softer 요 style, so new strings should
 * follow their own group.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * In resendNotice the particle 를 follows the quoted button label ‘다시 시도’ because that label ends
 * in a vowel; a label ending in a consonant would need 을 instead. The blocks text points to “다음
 * JSON”, so the JSON must come directly after its colon.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        '당신은 Orvanta의 어시스턴트입니다. Orvanta는 대화하고, 이미지·음악·동영상·작은 앱을 만들고, 메모와 할 일을 남기는 앱입니다. 친절하고 명확하고 짧게, 사용자의 언어로 답하세요.',
      thread: {
        chat: '질문에 답하고 계획과 창작을 도와주세요. 요청이 분명하지 않으면 짧은 질문을 하나만 하세요.',
        improve:
          '이 대화는 Orvanta를 개선하기 위한 것입니다. 바라는 점을 다음 단계가 있는 명확한 제안으로 정리하고, 이미 바뀌었다고 말하지 마세요.',
        notifs:
          '이 대화는 알림과 리마인더에 관한 것입니다. 무슨 뜻인지, 다음에 무엇을 하면 되는지 설명하세요.',
        swarm:
          '질문을 여러 관점에서, 각 전문가의 이름으로 살펴보고 하나의 공통된 추천으로 마무리하세요.',
      },
      blocks:
        'Markdown으로 쓰세요. 말보다 버튼이나 카드가 더 도움이 될 때는 코드 블록 없이, 필요한 블록만 담은 다음 JSON만으로 답하세요. 앱은 id를 받은 경우에만 언급하세요:',
    },
    resendNotice: '아직 답변을 기다리는 메시지예요. ‘다시 시도’를 누르면 다시 보내요.',
  },
  conversation: {
    title: '채팅',
    pickTitle: '채팅을 찾을 수 없어요',
    pickBody: '이 링크에 해당하는 채팅이 없어요. 채팅은 모두 어시스턴트에 있어요.',
    pickAction: '어시스턴트 열기',
    pickActionReading: '모든 채팅이 있는 어시스턴트 열기',
  },
  send: {
    stillReplying: '잠시만요, 아직 답변을 쓰고 있어요',
    warmingUp: '어시스턴트를 준비하고 있어요. 잠시 후 다시 시도하세요',
  },
  sections: {
    railLabel: '채팅과 도구',
    label: { history: '기록', feedback: '의견', more: '더보기' },
  },
  historySection: {
    listA11y: '지난 채팅',
    blankTitle: '아직 채팅이 없어요',
    blankBody: '메시지를 보내면 여기에 표시돼요.',
    backLabel: '모든 채팅',
    detailA11y: '이 채팅 전체',
  },
  moreSection: {
    prefsTitle: '환경설정',
    fabLabel: '어시스턴트 버튼',
    fabHint: '어느 화면에서나 한 번에 열 수 있어요',
    hapticLabel: '햅틱',
    hapticHint: '누를 때 가볍게 진동해요',
    aboutTitle: '어시스턴트 정보',
    aboutBody: [
      '어시스턴트는 실수할 수 있어요. 중요한 내용은 확인하세요.',
      '채팅은 내 계정에만 보관돼요.',
    ],
  },
};
