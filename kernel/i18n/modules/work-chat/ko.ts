/*
 * Korean prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The particle 을 attaches to 작품, so it stays correct whatever sound ends the title.
  summarizeWorkPrompt: (title) => `‘${title}’ 작품을 요약하고 깊이 분석해 줘`,
  analyzeContentPrompt: '이 작품 내용을 분석해 줘',
  defaultTitle: '현재 작품',
  prompts: [
    '핵심 내용과 돋보이는 점 요약하기',
    '깊이 있는 감상평 쓰기',
    '이 주제로 아이디어 넓히기',
  ],
};
