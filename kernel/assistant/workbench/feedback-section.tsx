/*
 * Connects the kit's feedback form with the app's rules, the saved draft and the sending. The
 * draft is read once after mounting and given to the form as its initial values. Changes are saved
 * under the bucket the form began with, and saving and sending share one conversion of the form's
 * values.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type AssistantFeedback,
  KitFeedbackSection,
} from '@/kernel/assistant/kit/views/feedback-section';
import {
  FEEDBACK_CATEGORIES,
  FEEDBACK_MESSAGE_MAX,
  type FeedbackCategory,
  isFeedbackCategory,
  isSubmittableFeedback,
} from '@/kernel/bff/feedback/feedback-rules';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useTexts } from '@/kernel/i18n/use-texts';
import {
  type FeedbackDraft,
  resumeFeedbackDraft,
  saveFeedbackDraft,
} from '@/kernel/settings/feedback/feedback-draft';
import { sendFeedback } from '@/kernel/settings/feedback/send-feedback';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** A word to those who make the app. Each account has a form, and a draft, of its own. */
export function AssistantFeedbackSection() {
  // A changed key makes React drop the form and mount a new one, so text, draft and bucket don't
  // pass from one account to the next.
  return <FeedbackForm key={useSessionIdentityKey()} />;
}

function FeedbackForm() {
  const { categories, tooShort, tooLong } = useTexts(FEEDBACK_TEXTS);
  // Taken once at mount, so that later saves still name the workspace in which the form was
  // opened.
  const [bucket] = useState(workspaceCacheBucket);
  const [draft, setDraft] = useState<FeedbackDraft | null>(null);
  const isOpen = useRef(false);

  useEffect(() => {
    // Set here and not as the initial value, because React's strict mode runs the cleanup and then
    // the effect again on the same ref.
    isOpen.current = true;
    void resumeFeedbackDraft().then((found) => {
      if (isOpen.current) setDraft(found);
    });
    return () => {
      isOpen.current = false;
    };
  }, []);

  function refuse(text: string): string | null {
    if (isSubmittableFeedback(text)) return null;
    // The upper limit is measured without surrounding blanks. Whatever else the rules refuse is
    // reported as too short.
    return text.trim().length > FEEDBACK_MESSAGE_MAX
      ? tooLong(groupCount(FEEDBACK_MESSAGE_MAX))
      : tooShort;
  }

  return (
    <KitFeedbackSection
      categories={FEEDBACK_CATEGORIES.map((id) => ({ id, label: categories[id] }))}
      initialText={draft?.message}
      initialCategory={draft?.category}
      onDraftChange={(form) => saveFeedbackDraft(feedbackOf(form), undefined, bucket)}
      refuse={refuse}
      onSubmitFeedback={(form) => sendFeedback(feedbackOf(form), () => isOpen.current)}
    />
  );
}

function feedbackOf({ text, category }: AssistantFeedback) {
  // A missing or unknown category is filed under 'improve', so the message itself isn't lost for
  // it.
  const known: FeedbackCategory = isFeedbackCategory(category) ? category : 'improve';
  return { category: known, message: text };
}
