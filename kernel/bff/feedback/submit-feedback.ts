import { ask } from '@/kernel/net/ask';
import { paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import { sessionUserId } from '@/kernel/session/session-store';
import {
  FEEDBACK_PATH,
  type FeedbackInput,
  type FeedbackReference,
  feedbackBody,
  readFeedbackReference,
} from './feedback-rules';

/**
 * The keys of messages that have had no answer yet. If the user sends the same message again, it gets the same key, so
 * that the server keeps it only once.
 */
const unanswered = new Map<string, string>();

/** Null when it was not taken. Guests may write too. */
export async function submitFeedback(input: FeedbackInput): Promise<FeedbackReference | null> {
  const body = feedbackBody(input);
  if (!body) return null;
  const words = JSON.stringify([sessionUserId(), body]);
  const key = unanswered.get(words) ?? createRequestId();
  unanswered.set(words, key);
  const headers = { 'Idempotency-Key': key };
  const result = await ask({ path: FEEDBACK_PATH, body, headers }, readFeedbackReference);
  if (paidOf(result) !== 'unknown') unanswered.delete(words);
  return result.ok ? result.value : null;
}
