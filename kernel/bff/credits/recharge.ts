import { askAsUser } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { CREDITS_PATH, spend } from './spend-credits';

/** Announces that a pack is about to be bought; null when the server does not agree. */
export function createRechargeIntent(packId: string): Promise<string | null> {
  return askAsUser({ path: `${CREDITS_PATH}/recharge/intent`, body: { packId } }, (body) =>
    textOf(unwrapBody(body), 'intentId'),
  ).then(valueOr(null));
}

export async function confirmRecharge(intentId: string, paymentMethod: string): Promise<boolean> {
  if (!(await isSignedInSettled())) return false;
  const body = { intentId, paymentMethod };
  return (await spend({ path: `${CREDITS_PATH}/recharge/confirm`, body })) !== null;
}
