/*
 * Korean text for two sample assistant conversations, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The user's prompts end in casual 줘 and the assistant's replies in polite 요 forms, a contrast to
 * keep when rewording.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: '집중해서 일할 수 있게 뽀모도로 타이머를 만들어 줘.',
  pomodoroReply:
    '25분 집중하고 5분 쉬고, 네 번 뒤에는 조금 길게 쉬어요. 끝날 때마다 소리로 알려 드릴까요?',
  pomodoroTitle: '뽀모도로 집중 타이머',
  pomodoroSnippet: '25분 집중, 그다음 짧은 휴식',
  cyberJazzPrompt: '늦은 밤 드라이브에 어울리는 사이버 재즈를 만들어 줘.',
  cyberJazzReply:
    '느린 스윙 비트와 따뜻한 베이스, 부드러운 신스 위의 약음 트럼펫이에요. 보컬도 넣을까요?',
  cyberJazzTitle: '밤을 위한 사이버 재즈',
  cyberJazzSnippet: '느린 비트, 따뜻한 베이스, 약음 트럼펫',
  example: '예시',
};
