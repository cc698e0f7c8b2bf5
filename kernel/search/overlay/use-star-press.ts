import type { SearchRow } from '@/kernel/apps/search-row';
import { useSession } from '@/kernel/hooks';
import { useAppStar } from '@/kernel/market/stars/use-app-star';

export type StarPress = (row: SearchRow) => void;

/** What a press on a row's star does. It shows once the server has confirmed it: the store tells. */
export function useStarPress(): StarPress {
  const isGuest = useSession().kind === 'guest';
  const { toggle } = useAppStar();
  // A guest's stars are samples. Who signs in for one wants it, and may have it already.
  return ({ appId, starred }) => toggle(appId, isGuest || !starred);
}
