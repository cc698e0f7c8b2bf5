import { useEffect, useRef, useState } from 'react';
import {
  type AssistantFeedback,
  AssistantFeedbackSection as KitFeedbackSection,
} from '@/kernel/assistant/kit/views/feedback-section';
import {
  FEEDBACK_CATEGORIES,
  type FeedbackCategory,
  isFeedbackCategory,
} from '@/kernel/bff/feedback/feedback-rules';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/modules/feedback/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useSessionIdentityKey } from '@/kernel/prefs/pref-hooks';
import {
  type FeedbackDraft,
  loadFeedbackDraft,
  saveFeedbackDraft,
} from '@/kernel/settings/feedback/feedback-draft';
import { sendFeedback } from '@/kernel/settings/feedback/send-feedback';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** A word to those who make the app. Each account has a form, and a draft, of its own. */
export function AssistantFeedbackSection() {
  return <FeedbackForm key={useSessionIdentityKey()} />;
}

function FeedbackForm() {
  const { categories } = useTexts(FEEDBACK_TEXTS);
  const [bucket] = useState(workspaceCacheBucket);
  const [draft, setDraft] = useState<FeedbackDraft | null>(null);
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    void loadFeedbackDraft().then((found) => {
      if (isOpen.current) setDraft(found);
    });
    return () => {
      isOpen.current = false;
    };
  }, []);

  return (
    <KitFeedbackSection
      categories={FEEDBACK_CATEGORIES.map((id) => ({ id, label: categories[id] }))}
      initialText={draft?.message}
      initialCategory={draft?.category}
      onDraftChange={(form) => saveFeedbackDraft(feedbackOf(form), undefined, bucket)}
      onSubmitFeedback={(form) => sendFeedback(feedbackOf(form), () => isOpen.current)}
    />
  );
}

function feedbackOf({ text, category }: AssistantFeedback) {
  const known: FeedbackCategory = isFeedbackCategory(category) ? category : 'improve';
  return { category: known, message: text };
}
