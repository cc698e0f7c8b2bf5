/*
 * Japanese text for two sample assistant conversations, keyed like the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The prompts use the casual て form while the replies are polite, which tells the user's voice
 * from the assistant's.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: '集中して作業するためのポモドーロタイマーを作って。',
  pomodoroReply: '25 分集中して 5 分休憩、4 回ごとに長めの休憩です。区切りごとに音を鳴らしますか？',
  pomodoroTitle: 'ポモドーロタイマー',
  pomodoroSnippet: '25 分集中して短い休憩',
  cyberJazzPrompt: '深夜のドライブに合うサイバージャズを作って。',
  cyberJazzReply:
    'ゆったりしたスウィングに温かいベース、柔らかなシンセの上にミュートトランペット。歌も入れますか？',
  cyberJazzTitle: '夜のサイバージャズ',
  cyberJazzSnippet: 'ゆったりしたビートとミュートトランペット',
  example: '例',
};
