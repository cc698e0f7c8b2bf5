import { useState } from 'react';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { confirmAppStar, type StarOutcome } from './confirm-star';
import { type ToggleStar, useStarEcho } from './use-star-echo';

/**
 * Gives and takes the stars of apps, and tells how it went. The catalog's lists follow by themselves; `onConfirmed` is
 * for a screen that shows an app from elsewhere.
 */
export function useAppStar(onConfirmed?: ToggleStar): { toggle: ToggleStar } {
  const { search: texts } = useTexts();
  const echo = useStarEcho();
  /** One change of an app at a time: what is pressed meanwhile counts for nothing. */
  const [inFlight] = useState(() => new Set<string>());

  async function toggle(id: string, favorite: boolean): Promise<void> {
    const appId = id.trim();
    if (!appId || inFlight.has(appId)) return;
    inFlight.add(appId);
    await ask(appId, favorite);
    inFlight.delete(appId);
  }

  async function ask(appId: string, favorite: boolean): Promise<void> {
    // Only for the account that pressed: nobody else has to hear of it.
    const tell = inThisWorkspace((outcome: StarOutcome) => {
      if (outcome === 'missed') showToast(texts.starMissed, { type: 'error' });
      if (outcome !== 'confirmed') return;
      onConfirmed?.(appId, favorite);
      echo(appId, favorite, press);
    });
    const outcome = await confirmAppStar(appId, favorite);
    if (outcome !== 'need-sign-in') {
      tell(outcome);
      return;
    }
    ensureSignedIn({
      intentKey: `star:${appId}`,
      message: texts.starNeedSignIn,
      onResume: () => void ask(appId, favorite),
    });
  }

  const press: ToggleStar = (appId, favorite) => void toggle(appId, favorite);
  return { toggle: press };
}
