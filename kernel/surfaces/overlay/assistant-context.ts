import { createCell } from '@/kernel/signals/cell';

/** What the page tells the assistant about itself. */
export interface AssistantContext {
  title: string;
  subtitle?: string;
  prompts?: readonly string[];
}

const context = createCell<AssistantContext | null>(null);

export const subscribeAssistantContext = context.subscribe;
export const currentAssistantContext = context.get;
export const setAssistantContext = context.set;
