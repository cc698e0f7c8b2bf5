import { asText } from '@/kernel/net/values';

/** What a page tells the assistant that is opened from it. */
export interface AssistantPageContext {
  title: string;
  subtitle?: string;
  /** Questions to offer. */
  prompts?: readonly string[];
}

/** Null without a title: there is nothing to name then. */
export function normalizePageContext(
  context?: AssistantPageContext | null,
): AssistantPageContext | null {
  const title = asText(context?.title);
  if (!title) return null;
  const subtitle = asText(context?.subtitle);
  const prompts = (context?.prompts ?? []).flatMap((prompt) => asText(prompt) ?? []);
  return { title, ...(subtitle && { subtitle }), ...(prompts.length > 0 && { prompts }) };
}
