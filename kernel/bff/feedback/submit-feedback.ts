import { ask } from '@/kernel/net/ask';
import {
  FEEDBACK_PATH,
  type FeedbackInput,
  type FeedbackReference,
  feedbackBody,
  readFeedbackReference,
} from './feedback-rules';

/** Null when it was not taken. Guests may write too. */
export async function submitFeedback(input: FeedbackInput): Promise<FeedbackReference | null> {
  const body = feedbackBody(input);
  if (!body) return null;
  const result = await ask({ path: FEEDBACK_PATH, body }, readFeedbackReference);
  return result.ok ? result.value : null;
}
