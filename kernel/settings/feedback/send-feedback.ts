import { getImHost } from '@/kernel/assistant/host/im-host';
import { type FeedbackCategory, isSubmittableFeedback } from '@/kernel/bff/feedback/feedback-rules';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { textsNow } from '@/kernel/i18n/texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { track } from '@/kernel/telemetry/track';
import { copyText } from '@/kernel/ui/share/clipboard';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { dropSentDraft, saveFeedbackDraft } from './feedback-draft';
import { keepFeedbackReceipt } from './feedback-receipts';

interface Feedback {
  category: FeedbackCategory;
  message: string;
}

/**
 * Whether it got through. Until then it stays a draft; the form says what went wrong, and where there is none any more a
 * toast does.
 */
export async function sendFeedback(
  feedback: Feedback,
  isFormOpen: () => boolean,
): Promise<boolean> {
  if (!isSubmittableFeedback(feedback.message)) return false;
  const bucket = workspaceCacheBucket();
  saveFeedbackDraft(feedback);
  hapticLight();
  const receipt = await getImHost().submitFeedback(feedback);
  const texts = textsNow(FEEDBACK_TEXTS);
  if (!receipt) {
    if (!isFormOpen()) showToast(texts.retryKept, { type: 'warning' });
    return false;
  }
  const { reference } = receipt;
  track('feedback_submitted', { result: 'success' });
  await dropSentDraft(feedback.message, bucket);
  keepFeedbackReceipt(reference, undefined, bucket);
  // A guest who has signed in meanwhile is the same person.
  if (!stillSameHand(bucket)) {
    showToast(texts.submittedNotYours, { type: 'warning' });
    return true;
  }
  const isCopied = await copyText(reference);
  showToast((isCopied ? texts.successToastCopied : texts.successToast)(reference), {
    type: 'success',
  });
  return true;
}
