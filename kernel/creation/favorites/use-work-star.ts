/*
 * Turns a press on a star into a change of the stored favorites and a toast that tells how it
 * went. An unstarred work is toggled; a starred one is dropped, and the toast then offers an Undo
 * that puts it back at the index it had.
 */
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { haptic } from '@/kernel/platform/haptics';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { dropWorkFavorite, restoreWorkFavorite, toggleWorkFavorite } from './work-favorites';

interface WorkStar {
  /** Whether the work is starred afterwards. */
  press(jobId: string, isStarred: boolean): Promise<boolean>;
}

const aboutStar = (jobId: string) => `work:${jobId}`;

/** What a press on a work's star does, and says. */
export function useWorkStar(): WorkStar {
  const { favorited, unfavorited } = useTexts(CREATION_TEXTS).job;
  const copy = useTexts(CREATION_TEXTS).list;

  async function star(jobId: string): Promise<boolean> {
    const about = aboutStar(jobId);
    const isStarred = await toggleWorkFavorite(jobId);
    if (isStarred) showToast(favorited, { type: 'success', about });
    else showToast(unfavorited, { type: 'error' });
    return isStarred;
  }

  async function restore(jobId: string, at: number): Promise<void> {
    haptic('light');
    if (await restoreWorkFavorite(jobId, at)) {
      showToast(copy.unstarRestored, { type: 'success', about: aboutStar(jobId) });
    } else {
      showToast(copy.unstarRestoreFailed, { type: 'error' });
    }
  }

  return {
    async press(jobId, isStarred) {
      if (!isStarred) return star(jobId);
      // Bound before the first await, so the Undo belongs to the workspace of the press and not to
      // one that is current when the drop ends.
      const undo = inThisWorkspace((at: number) => void restore(jobId, at));
      const { starred, at } = await dropWorkFavorite(jobId);
      if (starred) {
        showToast(copy.unstarFailed, { type: 'error' });
        return true;
      }
      const action = { label: copy.unstarUndo, onPress: () => undo(at) };
      const about = aboutStar(jobId);
      // An `at` of -1 means that the work was not in the list, so there is no place to go back to
      // and no Undo is offered.
      showToast(unfavorited, { type: 'success', about, ...(at >= 0 && { action }) });
      return false;
    },
  };
}
