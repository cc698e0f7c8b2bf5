import { siteRoot } from '@/kernel/env/site-root';
import { isRecord } from '@/kernel/net/envelope';
import { createHttp } from '@/kernel/net/http-client';

export interface StripeSessionStatus {
  /** The payment has settled. */
  ok: boolean;
  paymentStatus: string;
  statusDetail: string;
  /** In the smallest unit of the currency. */
  amountTotal?: number;
  currency?: string;
}

const INQUIRY_MS = 8000;

/** Never fails: what went wrong stands in the status. */
export async function inquiryStripeSession(sessionId: string): Promise<StripeSessionStatus> {
  const result = await createHttp({ baseUrl: siteRoot() }).get(
    `/stripe-api/session-status?session_id=${encodeURIComponent(sessionId)}`,
    { timeoutMs: INQUIRY_MS },
  );
  if (!result.ok) {
    return result.status === 0
      ? { ok: false, paymentStatus: 'NETWORK_ERROR', statusDetail: 'network_error' }
      : { ok: false, paymentStatus: 'ERROR', statusDetail: `HTTP_${result.status}` };
  }
  const answer = isRecord(result.data) ? result.data : {};
  if (answer.status !== 'success') {
    return {
      ok: false,
      paymentStatus: 'INQUIRY_FAILED',
      statusDetail: textOr(answer.message, 'failed'),
    };
  }
  const paymentStatus = textOr(answer.paymentStatus, 'unpaid');
  const statusDetail = textOr(answer.statusDetail, 'open');
  return {
    // A session also completes while the money is still on its way, or never comes.
    ok: paymentStatus === 'paid' || (statusDetail === 'complete' && paymentStatus !== 'unpaid'),
    paymentStatus,
    statusDetail,
    ...(typeof answer.amountTotal === 'number' && { amountTotal: answer.amountTotal }),
    ...(typeof answer.currency === 'string' && { currency: answer.currency }),
  };
}

function textOr(value: unknown, otherwise: string): string {
  return typeof value === 'string' && value !== '' ? value : otherwise;
}
