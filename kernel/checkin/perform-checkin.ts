/*
 * Sends today's check-in for the signed-in user and turns whatever comes back, even silence, into
 * one outcome. performDailyCheckin finds the user, checkInOnce lets callers for that user share a
 * run, and checkInAs ends in an accepted reply, a refusal, or a comparison of the records before
 * and after. The account is compared again after each wait in checkInAs, since a result must not
 * be stored for or told to somebody else.
 */
import { type CheckinReply, submitDailyCheckin } from '@/kernel/bff/checkin/daily-checkin';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { textsNow } from '@/kernel/i18n/texts';
import { paidOf } from '@/kernel/net/paid';
import type { Failure } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId, subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createKeyedSingleFlight, createOnce } from '@/kernel/signals/single-flight';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { earnedBetween, NO_CHECKINS, withCheckin } from './checkin-record';
import { checkinStore, keepCheckins, noteLostCheckin, takeLostCheckin } from './checkin-store';
import { getTodayDateString } from './date-keys';

export interface CheckinOutcome {
  /** The server has taken the check-in. */
  success: boolean;
  /**
   * True when today was done already and nothing is earned now, false beside a success, and absent
   * from a refusal.
   */
  alreadyChecked?: boolean;
  notSignedIn?: true;
  rewardAmount: number;
  streak: number;
  /** For people to read. */
  message?: string;
}

/**
 * Returned bare, without a message, when the account changed during the run.
 */
const NOTHING = { success: false, rewardAmount: 0, streak: 0 } as const;

const running = createCell(false);

/** Whether a check-in is on its way, whatever screen has begun it. */
export const checkinRuns: Source<boolean> = running;

/** The next account need not wait for the check-in of the last one. */
const follow = createOnce(() => subscribeAccountChange(running.reset));

/** Checks in for today. Whoever asks while it runs gets the same outcome. */
export async function performDailyCheckin(): Promise<CheckinOutcome> {
  const userId = (await isSignedInSettled()) && sessionUserId();
  if (!userId) {
    const message = textsNow(CHECKIN_STORE_TEXTS).checkin.signInRequired;
    return { ...NOTHING, notSignedIn: true, message };
  }
  return checkInOnce(userId);
}

const checkInOnce = createKeyedSingleFlight(async (userId: string): Promise<CheckinOutcome> => {
  // Comes before the flag is raised, so that a change of account during this run can lower it.
  follow();
  running.set(true);
  try {
    return await checkInAs(userId);
  } finally {
    // A late run of the last account must not lower the flag that the next account's own run has
    // raised.
    if (sessionUserId() === userId) running.set(false);
  }
});

async function checkInAs(userId: string): Promise<CheckinOutcome> {
  const isOurs = () => sessionUserId() === userId;
  const known = (await checkinStore.load()).value;
  if (!isOurs()) return NOTHING;
  // An earlier check-in without an answer moves the comparison back to the record before it,
  // because the known one may have moved on since.
  const lost = takeLostCheckin(userId);
  const before = lost ? lost.before : known;

  const answer = await submitDailyCheckin();
  if (!isOurs()) return NOTHING;
  if (answer.ok && !answer.value.alreadyChecked) return landed(userId, answer.value);
  // Only a clear refusal ends here. Other failures leave open whether the server took the
  // check-in.
  if (paidOf(answer) === 'refused' && !answer.ok) return refused(answer.failure);

  // Either the server had today's check-in already, perhaps from this very press, or no answer came. The record tells.
  const after = (await checkinStore.load(true)).value;
  if (!isOurs()) return NOTHING;
  void walletStore.hydrateCompute(true);
  // "Already checked" on a first press means that it was done elsewhere. It can be ours only if an
  // earlier answer was lost. Totals of 10 before and 25 after then give 15.
  const mayBeOurs = !answer.ok || lost !== null;
  const earned = mayBeOurs ? earnedBetween(before, after, getTodayDateString()) : null;
  const streak = after?.streak ?? 0;
  if (earned !== null) {
    return { success: true, alreadyChecked: false, rewardAmount: earned, streak };
  }
  if (!answer.ok) {
    // Still undecided, so the note is left for the next press or read, with the oldest `before`
    // kept.
    noteLostCheckin({ userId, before });
    return refused(answer.failure);
  }
  const message = answer.value.message ?? textsNow(CHECKIN_STORE_TEXTS).alreadyCheckedOther;
  return { ...NOTHING, alreadyChecked: true, streak: answer.value.streak ?? streak, message };
}

function landed(userId: string, reply: CheckinReply): CheckinOutcome {
  // Builds on what the store holds now, or on an empty record if nothing could be read.
  const record = withCheckin(checkinStore.get().value ?? NO_CHECKINS, reply);
  keepCheckins(userId, record);
  checkinStore.put(record);
  void walletStore.hydrateCompute(true);
  const { rewardAmount, message } = reply;
  const { streak } = record;
  return {
    success: true,
    alreadyChecked: false,
    rewardAmount,
    streak,
    ...(message && { message }),
  };
}

function refused(failure: Failure): CheckinOutcome {
  const message =
    failure.reason === 'signed-out'
      ? textsNow(CHECKIN_STORE_TEXTS).checkin.signInRequired
      : (serverWords(failure) ?? textsNow(CHECKIN_STORE_TEXTS).cloudRequired);
  return { ...NOTHING, streak: checkinStore.get().value?.streak ?? 0, message };
}
