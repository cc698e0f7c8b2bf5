import { useEffect, useRef, useState } from 'react';
import { useWorkStar } from '@/kernel/creation/favorites/use-work-star';
import { isWorkFavored, subscribeWorkFavorites } from '@/kernel/creation/favorites/work-favorites';

/** Whether the work is among the favourites, and the press that changes it. */
export function useJobStar(jobId: string): { favored: boolean; onFavorite: () => void } {
  const { press } = useWorkStar();
  const [star, setStar] = useState({ jobId, on: false });
  // Of reads and presses the latest counts, whatever the order of the answers.
  const latest = useRef(0);

  useEffect(() => {
    const read = async () => {
      latest.current += 1;
      const turn = latest.current;
      const on = await isWorkFavored(jobId);
      if (latest.current === turn) setStar({ jobId, on });
    };
    void read();
    const unsubscribe = subscribeWorkFavorites(() => void read());
    return () => {
      latest.current += 1;
      unsubscribe();
    };
  }, [jobId]);

  const favored = star.jobId === jobId && star.on;

  async function toggle(): Promise<void> {
    latest.current += 1;
    const turn = latest.current;
    const on = await press(jobId, favored, () => setStar({ jobId, on: true }));
    if (latest.current === turn) setStar({ jobId, on });
  }

  return { favored, onFavorite: () => void toggle() };
}
