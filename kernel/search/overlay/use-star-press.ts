import type { SearchRow } from '@/kernel/apps/search-row';
import { useSession } from '@/kernel/hooks';
import { useAppStar } from '@/kernel/market/stars/use-app-star';

export type StarPress = (row: SearchRow) => void;

/** Stars an app, or removes its star. The row changes once the server has confirmed it. */
export function useStarPress(): StarPress {
  const isGuest = useSession().kind === 'guest';
  const { toggle } = useAppStar();
  // A guest's stars are only samples. After signing in for one, the app must be starred, even if it was before.
  return ({ appId, starred }) => toggle(appId, isGuest || !starred);
}
