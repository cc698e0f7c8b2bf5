/*
 * Turns a work into the things its sheet can do with it: favour, copy, download, share and revise.
 * The handlers are built on each render and close over the piece, the texts and the star state
 * from useJobStar. Copying, saving and sharing are started without being waited for, so the caller
 * gets no result; saving tells its outcome in a toast.
 */
import { readPublishState } from '@/kernel/creation/publish/publish-state';
import { shareAndTell } from '@/kernel/creation/share/share-and-tell';
import { isDataUrl, takeMediaAway } from '@/kernel/creation/share/take-media-away';
import { createCategoryFromCreationKind } from '@/kernel/creation/works/work-kinds';
import { contentShareLink } from '@/kernel/env/share-link';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { canSeedComposer, openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type CreateJobPiece, pieceWords } from './job-piece';
import { useJobStar } from './use-job-star';

interface CreateJobVerbs {
  favored: boolean;
  onFavorite: () => void;
  onCopyPrompt: () => void;
  onDownload: () => void;
  onShare: () => void;
  /**
   * False while the job is in flight, for a kind without a category, and for a prompt that
   * canSeedComposer refuses. onRevise itself checks only the category, so heed this flag before
   * calling it.
   */
  canRevise: boolean;
  onRevise: () => void;
}

/** What can be done with a work without changing its job. */
export function useCreateJobVerbs(
  piece: CreateJobPiece,
  { inFlight, onClose }: { inFlight: boolean; onClose: () => void },
): CreateJobVerbs {
  const { job } = useTexts(CREATION_TEXTS);
  const { jobId, title, body, prompt = '', mediaUrl, kind } = piece;
  const words = pieceWords(piece);
  const category = createCategoryFromCreationKind(kind);
  const star = useJobStar(jobId);

  async function save(url: string): Promise<void> {
    const outcome = await takeMediaAway(url, title);
    if (outcome === 'opened') showToast(job.downloadOpened);
    else if (outcome === 'handed') showToast(job.downloadStarted);
    else if (outcome === 'copied') showToast(job.downloadCopied, { type: 'success' });
    else showToast(job.downloadMissed, { type: 'error' });
  }

  async function share(): Promise<void> {
    // Read at the press and not during render, so a work published while the sheet is open is
    // shared by its content link.
    const { phase, contentId } = readPublishState(jobId);
    const link = phase === 'published' && contentId ? contentShareLink(contentId) : '';
    // A data address holds the whole picture: far too long for a message or the clipboard.
    const url = link || (mediaUrl && !isDataUrl(mediaUrl) ? mediaUrl : undefined);
    // A text that was written often begins with its title.
    const text = [!body.startsWith(title) && title, body, url].filter(Boolean).join('\n');
    // With the title "Moon" and the body "Moon at sea", the text is the body and then the address,
    // without a title line. Empty parts are filtered out and leave no blank lines.
    await shareAndTell({ title, text, url }, { ...job, shareFailed: job.retryLater });
  }

  const copy = () => copyAndTell(words, job.copied);
  return {
    ...star,
    onCopyPrompt: () => void copy(),
    // A work without media has nothing to save, so its words are copied instead.
    onDownload: () => void (mediaUrl ? save(mediaUrl) : copy()),
    onShare: () => void share(),
    canRevise: !inFlight && category !== null && canSeedComposer(prompt),
    onRevise() {
      if (!category) return;
      // The sheet closes first. Otherwise it would cover the studio.
      onClose();
      openCreateStudio(category, prompt, job.revised);
    },
  };
}
