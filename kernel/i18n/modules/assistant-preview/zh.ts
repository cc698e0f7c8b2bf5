/*
 * Simplified Chinese text for two sample assistant conversations, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * Each snippet condenses its reply, so the 25 分钟 in both must agree.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: '帮我做一个番茄钟，用来专注工作。',
  pomodoroReply: '可以这样：专注 25 分钟，休息 5 分钟，四轮后多休息一会儿。每轮结束要响铃吗？',
  pomodoroTitle: '番茄专注钟',
  pomodoroSnippet: '专注 25 分钟，再短暂休息',
  cyberJazzPrompt: '写一首适合深夜开车的赛博爵士。',
  cyberJazzReply: '慢摇摆节奏、温暖的贝斯，加上柔和合成器上的弱音小号。要加人声吗？',
  cyberJazzTitle: '深夜赛博爵士',
  cyberJazzSnippet: '慢节奏、温暖贝斯和弱音小号',
  example: '示例',
};
