import { createBroadcast } from '@/kernel/signals/broadcast';

/** What the page tells the assistant about itself. */
export interface AssistantContext {
  title: string;
  subtitle?: string;
  prompts?: readonly string[];
}

const changes = createBroadcast<AssistantContext | null>();
let context: AssistantContext | null = null;

export const subscribeAssistantContext = changes.subscribe;

export function currentAssistantContext(): AssistantContext | null {
  return context;
}

export function setAssistantContext(next: AssistantContext | null): void {
  context = next;
  changes.emit(context);
}
