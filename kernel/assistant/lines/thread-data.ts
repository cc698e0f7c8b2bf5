import type { ChatModel } from '@/kernel/assistant/kit/data/chat-models';
import { assistantModelNames } from '@/kernel/assistant/kit/data/model-labels';
import * as showcase from '@/kernel/assistant/kit/data/showcase';
import { toAssistantCopy } from '@/kernel/assistant/texts/copy-tree';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { CopyTree } from '@/kernel/i18n/copy-types';

// The kit's data by the app's texts.

/** The built-in lines at the top of a thread. */
export function showcaseThread(copy: CopyTree, thread: AssistantThreadId): AssistantLine[] {
  return showcase.showcaseThread(toAssistantCopy(copy), thread);
}

export function assistantModels(copy: CopyTree, models: readonly ChatModel[]): string[] {
  return assistantModelNames(toAssistantCopy(copy), models);
}
