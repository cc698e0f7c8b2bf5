/*
 * Holds the state of the feedback form and the steps that change it, and keeps the stored draft in
 * line with what is typed. Each opening fills the form once from the draft; after that, edits go
 * to the form and to the store together. A send may outlast the sheet, so its outcome is written
 * to the form even after closing.
 */
import { useEffect, useRef, useState } from 'react';
import type { FeedbackCategory } from '@/kernel/bff/feedback/feedback-rules';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { textsNow } from '@/kernel/i18n/texts';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import {
  draftIn,
  dropSentDraft,
  feedbackDrafts,
  resumeFeedbackDraft,
  saveFeedbackDraft,
} from './feedback-draft';
import { EMPTY_FORM, type FeedbackForm } from './form-values';
import { sendFeedback } from './send-feedback';

/** What is written is a draft at once, so that neither closing nor a crash can lose it. */
export function useFeedbackForm(visible: boolean, onClose: () => void) {
  // Taken once at mount, so later edits go to the bucket the form began in.
  const [bucket] = useState(workspaceCacheBucket);
  const draft = useValue(feedbackDrafts);
  const [form, setForm] = useState(EMPTY_FORM);
  const [isFilled, setIsFilled] = useState(false);
  const isOpen = useRef(false);

  // State is set during render so that the filled form comes before anything is painted; isFilled
  // keeps it from repeating.
  if (visible && draft && !isFilled) {
    setIsFilled(true);
    // A message that is on its way, or failed after the form had closed, is still in it.
    if (form.phase === 'rest') setForm(formOf(draftIn(draft)));
  }
  if (!visible && isFilled) setIsFilled(false);
  useEffect(() => {
    if (isFilled) void resumeFeedbackDraft();
  }, [isFilled]);

  // A ref, because submit has to know whether the form is open when the answer comes, not when it
  // was called.
  useEffect(() => {
    isOpen.current = visible;
    return () => {
      isOpen.current = false;
    };
  }, [visible]);

  return {
    form,
    /** The draft has been read: written before that, it would be replaced unseen. */
    isReady: isFilled,

    changeMessage(message: string) {
      // Other words end the resumed draft, so its time is not passed on.
      setForm({ ...form, message, resumed: null, phase: 'rest' });
      saveFeedbackDraft({ category: form.category, message }, undefined, bucket);
    },

    pickCategory(category: FeedbackCategory) {
      const { message, resumed } = form;
      setForm({ ...form, category, phase: 'rest' });
      // A category alone is not worth a draft, so blank text saves nothing.
      if (message.trim()) saveFeedbackDraft({ category, message }, resumed?.at, bucket);
    },

    dropResumed() {
      setForm(EMPTY_FORM);
      void dropSentDraft(form.message, bucket);
      showToast(textsNow(FEEDBACK_TEXTS).resumedDropped, { type: 'success' });
    },

    close() {
      // While sending, the text stays, so that a failure can show it again.
      if (form.phase !== 'sending') setForm(EMPTY_FORM);
      onClose();
    },

    async submit() {
      setForm({ ...form, phase: 'sending' });
      const isSent = await sendFeedback(form, () => isOpen.current);
      // A failure puts back the form as it was submitted.
      setForm(isSent ? EMPTY_FORM : { ...form, phase: 'failed' });
      if (isSent && isOpen.current) onClose();
    },
  };
}

function formOf(resumed: FeedbackForm['resumed']): FeedbackForm {
  if (!resumed) return EMPTY_FORM;
  const { category, message } = resumed;
  return { category, message, resumed, phase: 'rest' };
}
