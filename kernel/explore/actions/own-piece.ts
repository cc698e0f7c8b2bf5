import { refreshPublishPhase } from '@/kernel/creation/publish/publish-ledger';
import type { PublishCopy } from '@/kernel/creation/publish/publish-words';
import { withdrawWithUndo } from '@/kernel/creation/publish/withdraw-with-undo';
import { isContentSaved } from '@/kernel/explore/kept/saved-content';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { ExplorePiece } from './report-piece';

interface OwnPiece {
  /** The job that made it. */
  jobId: string;
  publishLane: PublishCopy;
  onBusy: (busy: boolean) => void;
  /** The piece is no longer there to be looked at. */
  onLeave: () => void;
}

/** For views of a piece outside of the feed. @public */
export const readPieceSaved = isContentSaved;

/** Asks the platform how far the user's own piece has got, and says it. */
export async function checkOwnPiece({
  jobId,
  publishLane,
  onBusy,
  onLeave,
}: OwnPiece): Promise<void> {
  onBusy(true);
  const phase = await refreshPublishPhase(jobId);
  if (phase === null) showToast(publishLane.retryLater, { type: 'error' });
  if (phase === 'published') showToast(publishLane.published, { type: 'success' });
  if (phase === 'queued') showToast(publishLane.queuedStill);
  if (phase === 'gone') {
    showToast(publishLane.withdrawn);
    onLeave();
  }
  onBusy(false);
}

export async function withdrawOwnPiece({
  jobId,
  piece,
  publishLane,
  onBusy,
  onLeave,
}: OwnPiece & { piece: ExplorePiece }): Promise<void> {
  onBusy(true);
  if (await withdrawWithUndo({ jobId, title: piece.title }, publishLane)) onLeave();
  onBusy(false);
}
