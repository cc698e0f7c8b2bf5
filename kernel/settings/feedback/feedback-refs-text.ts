import type { FeedbackReceipt } from './feedback-receipts';

const DAY = /^\d{4}-\d{2}-\d{2}/;

/** One reference a line, each with the day on which it was given. */
export function feedbackRefsText(receipts: readonly FeedbackReceipt[]): string {
  return receipts.map(({ reference, at }) => withDay(reference, DAY.exec(at)?.[0])).join('\n');
}

export function withDay(words: string, day: string | null | undefined): string {
  return day ? `${words} · ${day}` : words;
}
