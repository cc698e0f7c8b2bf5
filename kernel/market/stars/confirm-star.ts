import { setFavorite } from '@/kernel/apps/catalog/catalog';
import { starKeeper } from '@/kernel/apps/favorites-store';
import { isSignedIn } from '@/kernel/session/session-settle';

export type StarOutcome = 'confirmed' | 'need-sign-in' | 'missed';

/** Gives or takes an app's star. Nothing shows it before the server has confirmed it. */
export async function confirmAppStar(appId: string, favorite: boolean): Promise<StarOutcome> {
  if (!isSignedIn()) return 'need-sign-in';
  const keep = starKeeper(appId);
  const kept = await setFavorite(appId, favorite);
  if (kept?.favorite !== favorite) return 'missed';
  void keep(favorite);
  return 'confirmed';
}
