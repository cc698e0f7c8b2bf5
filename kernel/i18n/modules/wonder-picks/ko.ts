/*
 * Carries the Korean text of the four wonder picks and their kicker.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Prompts use the casual request form 줘 and speak as 내 or 내가, unlike the polite 이야기예요 shown to the
 * reader. The two-second length stands in both body and prompt of signature.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: '추천',
  signature: {
    title: '나만의 시그니처 사운드',
    body: '모든 작품을 여는 2초',
    prompt:
      '내 작품을 위한 2초짜리 시그니처 사운드를 만들어 줘. 모티프 하나, 숨 하나, 조용하고 알아듣기 쉽게.',
  },
  threeframe: {
    title: '입버릇을 세 컷으로',
    body: '늘 하는 그 말이 이미 이야기예요',
    prompt: '내가 늘 하는 말을 세 컷으로 그려 줘. 말하기 전, 말한 순간, 그 뒤의 침묵.',
  },
  dossier: {
    title: '오랜 질문의 기록 시작하기',
    body: '떠오를 때 한 줄, 결론은 천천히',
    prompt: '자꾸 돌아오는 질문의 기록을 시작해 줘. 질문, 아는 것 셋, 의심 둘, 결론은 비워 두고.',
  },
  collision: {
    title: '오케스트라 지휘 × 분산 합의',
    body: '비잔틴 장애 허용을 다성 악장으로',
    prompt: '오케스트라 지휘를 분산 네트워크에 빗댄 글을 써 줘.',
  },
};
