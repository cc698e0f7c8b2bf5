import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { getAssistantModuleCopy } from './module-copy';

/** One block of each kind that a reply can bring, as the model is shown them. */
export const BLOCKS_EXAMPLE = JSON.stringify({
  blocks: [
    { type: 'text', markdown: '…' },
    { type: 'options', prompt: '…', items: ['…', '…'] },
    { type: 'card', title: '…', summary: '…', action: { label: '…', appId: 'app_…' } },
    { type: 'miniapp', title: '…', appId: 'app_…' },
    { type: 'progress', title: '…', status: '…', progress: 0.5 },
    { type: 'confirm', title: '…', body: '…', accept: '…', reject: '…' },
  ],
});

/** Who the assistant is, what it does in this thread, and how it writes. */
export function chatSystemPrompt(locale: string, thread: AssistantThreadId): string {
  const { persona, thread: tasks, blocks } = getAssistantModuleCopy(locale).chat.prompt;
  return [persona, tasks[thread], blocks, BLOCKS_EXAMPLE].join(' ');
}

/** For hosts that send a line again. @public */
export function chatResendNotice(locale: string): string {
  return getAssistantModuleCopy(locale).chat.resendNotice;
}
