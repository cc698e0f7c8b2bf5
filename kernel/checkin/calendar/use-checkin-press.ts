/*
 * Joins the press of a button to the check-in and to the message that follows it. A signed-in user
 * passes requireAuth and goes straight to checkIn, while a guest gets there through onResume. A
 * new run starts only when none is under way.
 */
import { checkinRuns, performDailyCheckin } from '@/kernel/checkin/perform-checkin';
import { tellReward } from '@/kernel/checkin/tell-reward';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { textsNow } from '@/kernel/i18n/texts';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useRequireAuth } from '@/kernel/sign-in/use-require-auth';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** The check-in button: a guest signs in first, and is checked in then. */
export function useCheckinPress(): { busy: boolean; press: () => void } {
  const busy = useValue(checkinRuns);
  const { signInRequired: message } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  const requireAuth = useRequireAuth();
  return {
    busy,
    press() {
      if (requireAuth({ intentKey: 'daily-checkin', message, onResume: checkIn })) checkIn();
    },
  };
}

function checkIn(): void {
  // Whoever has begun it tells how it went.
  if (!checkinRuns.get()) void checkInAndTell();
}

/**
 * The outcomes are tried in this order, and a failure without a message shows nothing. textsNow is
 * used because hooks do not work outside a component.
 */
async function checkInAndTell(): Promise<void> {
  const { success, alreadyChecked, rewardAmount, message } = await performDailyCheckin();
  if (success) tellReward(rewardAmount);
  else if (alreadyChecked) showToast(textsNow(CHECKIN_STORE_TEXTS).checkin.checkedToday);
  else if (message) showToast(message, { type: 'warning' });
}
