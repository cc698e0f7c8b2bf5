import { askIsSubscribed, type MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import type { Result } from '@/kernel/net/result';
import { boughtApps, isRunning } from './may-run';
import { mySubscriptions } from './my-subscriptions';

/**
 * Whether the account has bought the app, by the list of what it has; with `force` that is read anew. Where a row lacks
 * what would tell, the server is asked about this one app, since nothing may be sold twice for want of a field.
 */
export async function askIsBought(appId: string, force?: boolean): Promise<Result<boolean>> {
  const { value, failure } = await mySubscriptions.load(force);
  const rows = value ?? [];
  if (boughtApps(rows).includes(appId)) return { ok: true, value: true };
  if (failure) return { ok: false, failure };
  const isUnclear = rows.some((row) => mayBeLicence(row, appId));
  return isUnclear ? askIsSubscribed(appId) : { ok: true, value: false };
}

function mayBeLicence(row: MicroAppSubscription, appId: string): boolean {
  const isOfApp = ['', appId].includes(row.appId);
  return isRunning(row) && isOfApp && ['', 'annual'].includes(row.subscriptionType);
}
