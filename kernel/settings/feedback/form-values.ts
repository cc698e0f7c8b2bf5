import {
  FEEDBACK_MESSAGE_MAX,
  FEEDBACK_MESSAGE_MIN,
  type FeedbackCategory,
  isSubmittableFeedback,
} from '@/kernel/bff/feedback/feedback-rules';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import type { FeedbackDraft } from './feedback-draft';

export interface FeedbackForm {
  category: FeedbackCategory;
  message: string;
  /** The draft with which it began, as long as its words are untouched. */
  resumed: FeedbackDraft | null;
  phase: 'rest' | 'sending' | 'failed';
}

export const EMPTY_FORM: FeedbackForm = {
  category: 'improve',
  message: '',
  resumed: null,
  phase: 'rest',
};

interface FormWords {
  texts: TextsOf<typeof FEEDBACK_TEXTS>;
  /** What the button says after it didn't work. */
  retry: string;
}

/** What follows from the form, in words. */
export function formValues(form: FeedbackForm, { texts, retry }: FormWords) {
  const { message, phase } = form;
  const isSending = phase === 'sending';
  const remaining = FEEDBACK_MESSAGE_MAX - message.trim().length;
  const excess = remaining < 0 ? texts.overBy(-remaining) : null;
  const isSubmittable = isSubmittableFeedback(message);
  const face = { rest: texts.submit, sending: texts.submitting, failed: retry }[phase];
  const reason =
    isSubmittable || isSending ? null : (excess ?? texts.minHint(FEEDBACK_MESSAGE_MIN));
  return {
    isSending,
    canSubmit: isSubmittable && !isSending,
    remaining,
    remainingSaid: excess ?? texts.remaining(remaining),
    /** What keeps the message from being sent, or kept it. */
    problem: excess ?? (phase === 'failed' ? texts.retryHint : null),
    face,
    /** The button's face, and why it is off. */
    reading: reason === null ? face : `${face}, ${reason}`,
  };
}
