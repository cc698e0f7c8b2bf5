import type { MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import { askCloudService } from '@/kernel/bff/credits/cloud-service-order';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { listOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { SIGNED_OUT, spendOnce } from '@/kernel/wallet/spend-once';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type CloudService, serviceKeyOf } from './services';

interface ServiceOrder {
  appId: string;
  service: CloudService;
  /** What the user has agreed to, whatever has changed since. */
  cost: number;
}

/** "unread": what the account has could not be read, and nothing was sent. */
type ServiceOutcome = 'ordered' | 'unread';

export function serviceOrderKey(appId: string, { key }: Pick<CloudService, 'key'>): string {
  return `service ${key} ${appId}`;
}

/** The services that the account has bought for an app. */
export function heldServices(
  subscriptions: readonly MicroAppSubscription[] | null,
  appId: string,
  { key }: Pick<CloudService, 'key'>,
): MicroAppSubscription[] {
  return (subscriptions ?? []).filter(
    (held) => held.appId === appId && serviceKeyOf(held.subscriptionType) === key,
  );
}

export function purchaseCloudServiceWithCredits({
  appId,
  service,
  cost,
}: ServiceOrder): Promise<Result<ServiceOutcome>> {
  const bucket = workspaceCacheBucket();
  const marksOf = (subscriptions: readonly MicroAppSubscription[] | null) =>
    heldServices(subscriptions, appId, service).map(markOf);

  return spendOnce<ServiceOutcome>({
    key: serviceOrderKey(appId, service),
    async order(note) {
      const { value, failure } = await mySubscriptions.load(true);
      if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
      if (failure) return { ok: true, value: 'unread' };
      const idempotencyKey = await note({ marks: marksOf(value) });
      const result = await askCloudService({
        idempotencyKey,
        appId,
        serviceKey: service.key,
        costCredits: cost,
        periodDays: service.periodDays,
      });
      if (!result.ok) return result;
      void mySubscriptions.load(true);
      return { ok: true, value: 'ordered' };
    },
    async find({ before }) {
      const { value, failure } = await mySubscriptions.load(true);
      if (failure) return { ok: false, failure };
      const known = listOf(before, 'marks', (mark) => asText(mark)) ?? [];
      const isNew = marksOf(value).some((mark) => !known.includes(mark));
      return { ok: true, value: isNew ? 'ordered' : null };
    },
  });
}

/** Bought once more, a service gets a row of its own or a later end. */
function markOf({ id, expiresAt, creditsPaid }: MicroAppSubscription): string {
  return [id, expiresAt, creditsPaid].join(' ');
}
