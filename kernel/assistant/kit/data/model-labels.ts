import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import { type ChatModel, chatModels, nextChatModelIndex } from './chat-models';

/** A model is known to people by what it is good for, never by its id. */
export function assistantModelLabel(
  { assistant }: AssistantCopyTree,
  kind: ChatModel['kind'],
): string {
  return kind === 'reasoning' ? assistant.modelAlt : assistant.modelName;
}

export function assistantModelNames(
  copy: AssistantCopyTree,
  models: readonly ChatModel[],
): string[] {
  return models.map(({ kind }) => assistantModelLabel(copy, kind));
}

/** Of the app's list as it is now. Views follow it by `useChatModels`. */
export function assistantModels(copy: AssistantCopyTree): string[] {
  return assistantModelNames(copy, chatModels());
}

/** For hosts whose button takes the next model. @public */
export function nextModelIndex(index: number): number {
  return nextChatModelIndex(index);
}
