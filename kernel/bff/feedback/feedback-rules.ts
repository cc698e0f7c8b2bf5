/*
 * Decides what counts as valid feedback before it is sent, and reads the server's reference out of
 * the answer. `feedbackBody` runs an input through the checks and builds the request body, and
 * `submitFeedback` sends nothing when that is null. `readFeedbackReference` then handles the
 * reply. The functions share only constants, so they can be called in any order.
 */
import { isFailure } from '@/kernel/net/envelope';
import { recordOf, textOf } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';

export const FEEDBACK_PATH = '/api/v1/mobile/feedback';

/** In the order in which forms offer them. */
export const FEEDBACK_CATEGORIES = ['improve', 'bug', 'ux', 'other'] as const;
export const FEEDBACK_MESSAGE_MIN = 4;
export const FEEDBACK_MESSAGE_MAX = 2000;

export type FeedbackCategory = (typeof FEEDBACK_CATEGORIES)[number];

/** By which the user can ask after what they wrote. */
export interface FeedbackReference {
  reference: string;
}

export interface FeedbackInput {
  category: string;
  message: string;
  appId?: string;
}

const APP_ID = /^[A-Za-z0-9._-]{1,128}$/;
const REFERENCE = /^FB-[A-Z0-9]{1,32}$/;

export function isFeedbackCategory(value: unknown): value is FeedbackCategory {
  return (FEEDBACK_CATEGORIES as readonly unknown[]).includes(value);
}

export function isFeedbackAppId(id: string): boolean {
  return APP_ID.test(id.trim());
}

export function isFeedbackReference(text: string): boolean {
  return REFERENCE.test(text.trim());
}

export function normalizeFeedbackMessage(text: string): string {
  return text.replace(/\s+/g, ' ').trim();
}

/** Blanks do not make a message, but count for its length. */
export function isSubmittableFeedback(text: string): boolean {
  // The minimum is measured with runs of blanks collapsed, the maximum on the trimmed text: "a
  // b" has six characters but collapses to three, so it is refused.
  return (
    normalizeFeedbackMessage(text).length >= FEEDBACK_MESSAGE_MIN &&
    text.trim().length <= FEEDBACK_MESSAGE_MAX
  );
}

/** What is sent; null for what the server would refuse. */
export function feedbackBody({ category, message, appId = '' }: FeedbackInput): object | null {
  const app = appId.trim();
  if (!isSubmittableFeedback(message) || !isFeedbackCategory(category)) return null;
  // No app id is fine and leaves `app_id` out of the body, but a malformed one refuses the whole
  // message.
  if (app !== '' && !isFeedbackAppId(app)) return null;
  return { category, message: message.trim(), ...(app && { app_id: app }) };
}

export function readFeedbackReference(body: unknown): FeedbackReference | null {
  if (!isRecord(body) || isFailure(body)) return null;
  // Once a `data` key exists, only its content counts; a reference beside it is ignored.
  const payload = 'data' in body ? recordOf(body, 'data') : body;
  const reference = textOf(payload, 'reference', { pattern: REFERENCE });
  return reference ? { reference } : null;
}
