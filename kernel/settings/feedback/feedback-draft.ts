import {
  FEEDBACK_CATEGORIES,
  FEEDBACK_MESSAGE_MAX,
  type FeedbackCategory,
} from '@/kernel/bff/feedback/feedback-rules';
import { oneOf, textOf } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import {
  stillSameHand,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { laterDraft } from '@/kernel/workspace/later-draft';

/** Feedback that has not been sent yet, as it was typed. */
export interface FeedbackDraft {
  category: FeedbackCategory;
  message: string;
  /** When it was written, in ISO 8601; empty when nobody knows. */
  at: string;
}

const NO_DRAFT: FeedbackDraft = { category: 'improve', message: '', at: '' };

/** One each workspace, with a blank message while there is none. */
export const feedbackDrafts = createKeptRecord<FeedbackDraft>({
  prefix: 'orvanta.feedback.draft',
  empty: NO_DRAFT,
  parse(stored) {
    const category = oneOf(stored, 'category', FEEDBACK_CATEGORIES);
    if (!category || !isRecord(stored) || typeof stored.message !== 'string') return null;
    return {
      category,
      message: stored.message.slice(0, FEEDBACK_MESSAGE_MAX),
      at: textOf(stored, 'at') ?? '',
    };
  },
  merge: (account, guest) => (draftIn(account) ? laterDraft(account, guest) : guest),
});

export async function loadFeedbackDraft(): Promise<FeedbackDraft | null> {
  return draftIn(await feedbackDrafts.load());
}

/** The bucket is that in which the form was opened. Another account gets none of it. */
export function saveFeedbackDraft(
  { category, message }: Omit<FeedbackDraft, 'at'>,
  at: string = new Date().toISOString(),
  bucket: WorkspaceBucket = workspaceCacheBucket(),
): void {
  if (!stillSameHand(bucket)) return;
  const kept = { category, message: message.slice(0, FEEDBACK_MESSAGE_MAX), at };
  void feedbackDrafts.change(() => draftIn(kept) ?? NO_DRAFT);
}

export async function clearFeedbackDraft(bucket?: WorkspaceBucket) {
  const { landing, own, waiting } = await feedbackDrafts.clearIn(bucket);
  return { landing, drafts: draftIn(own) || draftIn(waiting) ? 1 : 0 };
}

/** Leaves what has been written since, and what another account had begun. */
export async function dropSentDraft(message: string, bucket: WorkspaceBucket): Promise<void> {
  const sent = message.slice(0, FEEDBACK_MESSAGE_MAX);
  await feedbackDrafts.change((draft) => (draft.message === sent ? NO_DRAFT : null), { bucket });
}

export function draftIn(draft: FeedbackDraft): FeedbackDraft | null {
  return draft.message.trim() === '' ? null : draft;
}
