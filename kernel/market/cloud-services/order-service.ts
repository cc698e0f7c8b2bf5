import type { MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import { askCloudService } from '@/kernel/bff/credits/cloud-service-order';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { listOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import type { PurchaseKind } from '@/kernel/wallet/purchase-orders';
import { SIGNED_OUT } from '@/kernel/wallet/spend-failures';
import { spendOnce } from '@/kernel/wallet/spend-once';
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

/** Each purchase leaves a mark of its own among what the account has. */
export const CLOUD_SERVICE: PurchaseKind<ServiceOutcome> = {
  async find({ before }) {
    const { value, failure } = await mySubscriptions.load(true);
    if (failure) return { ok: false, failure };
    const appId = textOf(before, 'appId') ?? '';
    const key = serviceKeyOf(textOf(before, 'service') ?? '');
    if (!key) return { ok: true, value: null };
    const known = listOf(before, 'marks', (mark) => asText(mark)) ?? [];
    const isNew = marksOf(value, appId, { key }).some((mark) => !known.includes(mark));
    return { ok: true, value: isNew ? 'ordered' : null };
  },
};

export function purchaseCloudServiceWithCredits({
  appId,
  service,
  cost,
}: ServiceOrder): Promise<Result<ServiceOutcome>> {
  const bucket = workspaceCacheBucket();
  return spendOnce<ServiceOutcome>({
    ...CLOUD_SERVICE,
    key: serviceOrderKey(appId, service),
    async order(note) {
      const { value, failure } = await mySubscriptions.load(true);
      if (!stillCurrentWorkspace(bucket)) return { ok: false, failure: SIGNED_OUT };
      if (failure) return { ok: true, value: 'unread' };
      const marks = marksOf(value, appId, service);
      const idempotencyKey = await note({ marks, appId, service: service.key });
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
  });
}

/** A row that lacks its type or its app may be the one: nothing is sold twice for want of a field. */
function marksOf(
  subscriptions: readonly MicroAppSubscription[] | null,
  appId: string,
  { key }: Pick<CloudService, 'key'>,
): string[] {
  const mayBeIt = ({ appId: of, subscriptionType: type }: MicroAppSubscription) =>
    ['', appId].includes(of) && (type === '' || serviceKeyOf(type) === key);
  return (subscriptions ?? []).filter(mayBeIt).map(markOf);
}

/** Bought once more, a service gets a row of its own or a later end. */
function markOf({ id, expiresAt, creditsPaid }: MicroAppSubscription): string {
  return [id, expiresAt, creditsPaid].join(' ');
}
