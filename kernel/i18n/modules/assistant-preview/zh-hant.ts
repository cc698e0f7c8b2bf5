/*
 * Traditional Chinese text for two sample assistant conversations, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The timer's reply and snippet both say 25 分鐘, so the figure must change in both.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: '幫我做一個番茄鐘，用來專心工作。',
  pomodoroReply: '可以這樣：專注 25 分鐘，休息 5 分鐘，四輪後多休息一會兒。每輪結束要響鈴嗎？',
  pomodoroTitle: '番茄專注鐘',
  pomodoroSnippet: '專注 25 分鐘，再短暫休息',
  cyberJazzPrompt: '寫一首適合深夜開車的賽博爵士。',
  cyberJazzReply: '慢搖擺節奏、溫暖的貝斯，加上柔和合成器上的弱音小號。要加人聲嗎？',
  cyberJazzTitle: '深夜賽博爵士',
  cyberJazzSnippet: '慢節奏、溫暖貝斯和弱音小號',
  example: '範例',
};
