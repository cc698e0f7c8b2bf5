import type { ReactNode } from 'react';
import { useAssistantFeatures } from '@/kernel/assistant/kit/providers/features';
import {
  type AssistantFeedback,
  KitFeedbackSection,
} from '@/kernel/assistant/kit/views/feedback-section';

export interface ToolInputs {
  /** Draws a tool, a built-in one too. Where it gives nothing, the kit draws its own. */
  renderTool?: (id: string) => ReactNode;
  onSubmitFeedback?: (feedback: AssistantFeedback) => Promise<boolean>;
}

interface AssistantToolPaneProps extends ToolInputs {
  id: string;
  history: ReactNode;
}

/** What the rail leads to besides the threads. */
export function AssistantToolPane({
  id,
  history,
  renderTool,
  onSubmitFeedback,
}: AssistantToolPaneProps) {
  const { feedback } = useAssistantFeatures();
  const own = renderTool?.(id);
  if (own) return own;
  if (id === 'history') return history;
  if (id !== 'feedback' || !feedback || !onSubmitFeedback) return null;
  return <KitFeedbackSection onSubmitFeedback={onSubmitFeedback} />;
}
