import type { MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import { askCloudService } from '@/kernel/bff/credits/cloud-service-order';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { mySubscriptions } from '@/kernel/market/rights/my-subscriptions';
import { listOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type PurchaseKind, spendOnce, UNREAD } from '@/kernel/wallet/spend-once';
import { type CloudService, type CloudServiceKey, serviceKeyOf } from './services';

interface ServiceOrder {
  appId: string;
  service: CloudService;
  /** What the user has agreed to, whatever has changed since. */
  cost: number;
}

export function serviceOrderKey(appId: string, { key }: Pick<CloudService, 'key'>): string {
  return `service ${key} ${appId}`;
}

/** Each purchase leaves a mark of its own among what the account has. */
export const CLOUD_SERVICE: PurchaseKind<'ordered'> = {
  async find({ before }) {
    const { value, failure } = await mySubscriptions.load(true);
    if (failure) return { ok: false, failure };
    const known = listOf(before, 'marks', (mark) => asText(mark)) ?? [];
    // A row that lacks its type or its app may be the one: nothing is sold twice for want of a field.
    const mayBeIt = ({ appId, subscriptionType: type }: MicroAppSubscription) =>
      ['', textOf(before, 'appId')].includes(appId) &&
      (type === '' || serviceKeyOf(type) === textOf(before, 'service'));
    const isThere = value?.some((held) => mayBeIt(held) && !known.includes(markOf(held)));
    return isThere ? { ok: true, value: 'ordered' } : null;
  },
  tellLate: ({ before }) => tellOrdered(textOf(before, 'service') as CloudServiceKey),
};

export function tellOrdered(key: CloudServiceKey): void {
  const { ordered, services } = textsNow(MARKET_TEXTS).services;
  showToast(interpolate(ordered, { service: services[key].title }), { type: 'success' });
}

export function purchaseCloudServiceWithCredits(order: ServiceOrder): Promise<Result<'ordered'>> {
  const { appId, service, cost } = order;
  return spendOnce({
    ...CLOUD_SERVICE,
    key: serviceOrderKey(appId, service),
    async prepare() {
      const { value, failure } = await mySubscriptions.load(true);
      if (failure) return { ok: false, failure: UNREAD };
      return { before: { marks: value?.map(markOf), appId, service: service.key } };
    },
    async send(idempotencyKey) {
      const result = await askCloudService({
        idempotencyKey,
        appId,
        serviceKey: service.key,
        costCredits: cost,
        periodDays: service.periodDays,
      });
      if (result.ok) void mySubscriptions.load(true);
      return result.ok ? { ok: true, value: 'ordered' } : result;
    },
  });
}

/** Bought once more, a service gets a row of its own or a later end. */
function markOf({ id, expiresAt, creditsPaid }: MicroAppSubscription): string {
  return [id, expiresAt, creditsPaid].join(' ');
}
