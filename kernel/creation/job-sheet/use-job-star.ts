import { useWorkStar } from '@/kernel/creation/favorites/use-work-star';
import { workFavorites } from '@/kernel/creation/favorites/work-favorites';
import { useValue } from '@/kernel/signals/use-value';

/** Whether the work is among the favourites, and the press that changes it. */
export function useJobStar(jobId: string): { favored: boolean; onFavorite: () => void } {
  const { press } = useWorkStar();
  const favored = useValue(workFavorites)?.includes(jobId) ?? false;
  return { favored, onFavorite: () => void press(jobId, favored) };
}
