import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

/** Stands for a reply that has no words yet. */
export function pendingLine(
  { loading, nowLabel }: Record<'loading' | 'nowLabel', string>,
  text = '',
): AssistantLine {
  return {
    id: 'pending',
    role: 'assistant',
    kind: 'text',
    text: text.trim() || loading,
    stamp: nowLabel,
    tone: 'mint',
  };
}
