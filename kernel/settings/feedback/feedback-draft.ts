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
import { laterDraft, waitingBeside } from '@/kernel/workspace/draft-rule';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** Feedback that has not been sent yet, as it was typed. */
export interface FeedbackDraft {
  category: FeedbackCategory;
  message: string;
  /** When it was written, in ISO 8601; empty when nobody knows. */
  at: string;
}

interface StoredDraft extends FeedbackDraft {
  /** What has given way to this one, or to one before it. */
  waiting: readonly FeedbackDraft[];
}

const NO_DRAFT: FeedbackDraft = { category: 'improve', message: '', at: '' };

/** One each workspace, with a blank message while there is none. */
export const feedbackDrafts = createKeptRecord<StoredDraft>({
  prefix: 'orvanta.feedback.draft',
  empty: { ...NO_DRAFT, waiting: [] },
  parse(stored) {
    const draft = readDraft(stored);
    const waiting = isRecord(stored) && Array.isArray(stored.waiting) ? stored.waiting : [];
    return draft && { ...draft, waiting: waiting.flatMap((one) => readDraft(one) ?? []) };
  },
  merge(account, guest) {
    const shown = wordsOf(account) ? laterDraft(account, guest) : guest;
    return standing(shown, [account, guest, ...account.waiting, ...guest.waiting]);
  },
});

/** With what a form opens. */
export async function loadFeedbackDraft(): Promise<FeedbackDraft | null> {
  return draftIn(await feedbackDrafts.load());
}

/** The same for a form that does open: what has waited is its draft from now on. */
export async function resumeFeedbackDraft(): Promise<FeedbackDraft | null> {
  await feedbackDrafts.change((kept) => {
    const draft = draftIn(kept);
    return draft && draft !== kept ? standing(draft, kept.waiting) : null;
  });
  return loadFeedbackDraft();
}

/** The bucket is that in which the form was opened. Another account gets none of it. */
export function saveFeedbackDraft(
  { category, message }: Omit<FeedbackDraft, 'at'>,
  at: string = new Date().toISOString(),
  bucket: WorkspaceBucket = workspaceCacheBucket(),
): void {
  if (!stillSameHand(bucket)) return;
  const draft = { category, message: message.slice(0, FEEDBACK_MESSAGE_MAX), at };
  void feedbackDrafts.change(({ waiting }) => standing(wordsOf(draft) ? draft : NO_DRAFT, waiting));
}

export async function clearFeedbackDraft(bucket?: WorkspaceBucket) {
  const { landing, own, waiting } = await feedbackDrafts.clearIn(bucket);
  return { landing, drafts: draftIn(own) || draftIn(waiting) ? 1 : 0 };
}

/** Leaves what has been written since, and what another account had begun. */
export async function dropSentDraft(message: string, bucket: WorkspaceBucket): Promise<void> {
  const isLeft = (draft: FeedbackDraft) => draft.message !== message.slice(0, FEEDBACK_MESSAGE_MAX);
  await feedbackDrafts.change(
    (draft) => standing(isLeft(draft) ? draft : NO_DRAFT, draft.waiting.filter(isLeft)),
    { bucket },
  );
}

export function draftIn(stored: StoredDraft): FeedbackDraft | null {
  return [stored, ...stored.waiting].find(wordsOf) ?? null;
}

function standing(draft: FeedbackDraft, others: readonly FeedbackDraft[]): StoredDraft {
  const waiting = waitingBeside([draft], others.map(bare), wordsOf);
  return { ...bare(draft), waiting };
}

function bare({ category, message, at }: FeedbackDraft): FeedbackDraft {
  return { category, message, at };
}

function wordsOf({ message }: FeedbackDraft): string {
  return message.trim();
}

function readDraft(stored: unknown): FeedbackDraft | null {
  const category = oneOf(stored, 'category', FEEDBACK_CATEGORIES);
  if (!category || !isRecord(stored) || typeof stored.message !== 'string') return null;
  const message = stored.message.slice(0, FEEDBACK_MESSAGE_MAX);
  return { category, message, at: textOf(stored, 'at') ?? '' };
}
