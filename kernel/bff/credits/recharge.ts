/** For checkouts that tell the platform of each step. @public */

import { askAsUser } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { textOf } from '@/kernel/net/fields';
import { type Paid, paidOf } from '@/kernel/net/paid';
import { valueOr } from '@/kernel/net/result';
import { askToChange } from './ask-to-change';
import { CREDITS_PATH } from './credits-path';

/** Announces that a pack is about to be bought. @public */
export function createRechargeIntent(packId: string): Promise<string | null> {
  return askAsUser({ path: `${CREDITS_PATH}/recharge/intent`, body: { packId } }, (body) =>
    textOf(unwrapBody(body), 'intentId'),
  ).then(valueOr(null));
}

export function confirmRecharge(intentId: string, paymentMethod: string): Promise<Paid> {
  const body = { intentId, paymentMethod };
  return askToChange({ path: `${CREDITS_PATH}/recharge/confirm`, body }, () => true).then(paidOf);
}
