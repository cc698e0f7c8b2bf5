/*
 * Builds the system prompt as two lines: a manner shared by all threads, then the task of the one
 * thread. Both are picked from fixed tables by language, so the result depends on nothing but the
 * two arguments.
 */
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

const MANNER = {
  zh: '你是一款手机应用中的 AI 助手。请用用户使用的语言回答，默认使用中文。回答要准确、友好、简短，适合在手机上阅读；不确定的内容请直接说明，不要编造。',
  en: 'You are the AI assistant of a phone app. Answer in the language the user writes in, English by default. Be accurate, friendly and brief, so that it reads well on a phone. Say so when you are not sure; never make things up.',
};

/**
 * The Record types make the compiler ask for a text in both languages when a thread is added.
 */
const TASKS: Record<keyof typeof MANNER, Record<AssistantThreadId, string>> = {
  zh: {
    chat: '帮助用户解答问题、写作、规划和完成日常任务。',
    improve: '用户想改进这款应用。请把想法整理成清楚的问题、建议的改法和下一步。',
    notifs: '用户正在查看通知。请说明通知的含义，并给出可以采取的行动。',
    swarm: '请像几位专家一起会诊：从不同角度各给出一条意见，最后给出共同的结论。',
  },
  en: {
    chat: 'Help with questions, writing, planning and everyday tasks.',
    improve:
      'The user wants to improve this app. Turn each idea into a clear problem, a proposed change and the next step.',
    notifs: 'The user is looking at notifications. Explain what one means and what can be done.',
    swarm:
      'Answer as several experts in consultation: one view from each angle, then what they conclude together.',
  },
};

/** For a host that has no prompts of its own. */
export function kitSystemPrompt(locale: string, thread: AssistantThreadId): string {
  // Only the start of the tag counts: "zh-TW" and "ZH" give zh, while "en-US" and "fr" both give
  // en.
  const language = locale.toLowerCase().startsWith('zh') ? 'zh' : 'en';
  return `${MANNER[language]}\n${TASKS[language][thread]}`;
}
