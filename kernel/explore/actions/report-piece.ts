import { FEEDBACK_MESSAGE_MAX, isFeedbackAppId } from '@/kernel/bff/feedback/feedback-rules';
import { submitFeedback } from '@/kernel/bff/feedback/submit-feedback';
import type { ExploreDetailCopy } from '@/kernel/explore/explore-copy';
import { hideDiscoverItem } from '@/kernel/explore/kept/hidden-items';
import type { ExploreReportReason } from '@/kernel/explore/report-reasons';
import { cutText } from '@/kernel/i18n/cut-text';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** What a report or an action is about. Any of its texts may be empty. */
export interface ExplorePiece {
  id: string;
  title: string;
  meta: string;
  hot: string;
  detail: string;
}

interface Report {
  copy: ExploreDetailCopy;
  piece: ExplorePiece;
  reason: ExploreReportReason;
  onBusy: (busy: boolean) => void;
  onReportSuccess?: () => void;
}

/** Tells the platform what is wrong with a piece. Once it is told, the user no longer sees the piece. */
export async function reportPiece({
  copy,
  piece: { id, title },
  reason,
  onBusy,
  onReportSuccess,
}: Report): Promise<void> {
  onBusy(true);
  const message = cutText(
    `content_report ${id}\nreason: ${reason}\n${title}`,
    FEEDBACK_MESSAGE_MAX,
  );
  const appId = isFeedbackAppId(id) ? id : undefined;
  const taken = await submitFeedback({ category: 'other', message, appId });
  if (taken) {
    void hideDiscoverItem(id, title);
    showToast(copy.reportOk, { type: 'success' });
    onReportSuccess?.();
  } else {
    showToast(copy.reportFail, { type: 'error' });
  }
  onBusy(false);
}
