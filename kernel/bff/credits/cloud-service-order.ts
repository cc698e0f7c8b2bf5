import { askAsUser } from '@/kernel/net/ask';
import { numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { CREDITS_PATH } from './credits-path';

interface CloudServiceOrder {
  /** The server charges once for all that comes under it. */
  idempotencyKey: string;
  appId: string;
  serviceKey: string;
  /** As the card says. */
  costCredits: number;
  /** 0 for a single use. */
  periodDays: number;
}

interface CloudServiceReceipt {
  orderId?: string;
  creditsSpent: number;
  remainingBalance?: number;
  /** In seconds. */
  expiresAt?: number;
}

/** Buys a service for one app. The answer comes bare, and only an exact yes is one. */
export function askCloudService(order: CloudServiceOrder): Promise<Result<CloudServiceReceipt>> {
  const { idempotencyKey, appId, serviceKey, costCredits, periodDays } = order;
  const headers = { 'Idempotency-Key': idempotencyKey };
  const body = {
    app_id: appId,
    service_key: serviceKey,
    cost_credits: costCredits,
    period_days: periodDays,
  };
  return askAsUser({ path: `${CREDITS_PATH}/purchase-cloud-service`, body, headers }, (told) =>
    isRecord(told) && told.success === true
      ? withoutNone({
          orderId: textOf(told, 'order_id'),
          creditsSpent: numberOf(told, 'credits_spent') ?? costCredits,
          remainingBalance: numberOf(told, 'remaining_balance'),
          expiresAt: numberOf(told, 'expires_at'),
        })
      : null,
  );
}
