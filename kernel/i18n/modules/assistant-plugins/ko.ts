/*
 * Korean sample requests for the assistant, plain data typed from the English table of the same
 * module.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * All the prompts close with the casual request ending 줘, which keeps them in the user's voice.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: '오늘 저녁에 어울리는 잔잔한 노래를 만들어 줘.',
    visual: '해 뜰 무렵의 고요한 풍경을 그려 줘.',
    video: '해변의 파도를 담은 짧은 영상을 만들어 줘.',
    coding: '더치페이를 계산하는 작은 앱을 만들어 줘.',
    writing: '친구에게 보낼 짧은 감사 인사를 써 줘.',
    analysis: '재택근무와 사무실 근무를 비교해 줘.',
    options: '오늘 저녁에 할 일을 세 가지 골라 줘.',
    card: '오늘의 아이디어를 카드로 보여 줘.',
    miniapp: '작은 앱을 하나 추천해 줘.',
  },
};
