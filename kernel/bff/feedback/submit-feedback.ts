import { noteSending } from '@/kernel/bff/unanswered';
import { ask } from '@/kernel/net/ask';
import { paidOf } from '@/kernel/net/paid';
import { createRequestId } from '@/kernel/net/request-ids';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import {
  FEEDBACK_PATH,
  type FeedbackInput,
  type FeedbackReference,
  feedbackBody,
  readFeedbackReference,
} from './feedback-rules';

/**
 * Null when it was not taken. Guests may write too. A message that has had no answer goes out under the same key when it
 * is sent again, so that the server keeps it only once.
 */
export async function submitFeedback(input: FeedbackInput): Promise<FeedbackReference | null> {
  const body = feedbackBody(input);
  if (!body) return null;
  const bucket = workspaceCacheBucket();
  const sent = JSON.stringify([FEEDBACK_PATH, body]);
  const { mark, answered } = await noteSending(sent, createRequestId());
  if (!stillSameHand(bucket)) return null;
  const headers = { 'Idempotency-Key': mark };
  const result = await ask({ path: FEEDBACK_PATH, body, headers }, readFeedbackReference);
  if (paidOf(result) !== 'unknown') void answered();
  return result.ok ? result.value : null;
}
