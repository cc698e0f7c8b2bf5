import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

export interface BubbleProps {
  line: AssistantLine;
  /** The line that somebody came for: it gets an outline. */
  focused?: boolean;
  /** Without it the bubble cannot be pressed. */
  onPreview?: () => void;
}
