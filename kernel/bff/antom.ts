import { siteRoot } from '@/kernel/env/site-root';
import { isRecord } from '@/kernel/net/envelope';
import { createHttp } from '@/kernel/net/http-client';

export interface AntomInquiry {
  /** The payment has settled. */
  ok: boolean;
  status: string;
}

const INQUIRY_MS = 8000;

/** Never fails: what went wrong stands in the status. */
export async function inquiryAntomPayment(paymentRequestId: string): Promise<AntomInquiry> {
  const result = await createHttp({ baseUrl: siteRoot() }).post(
    '/payment/inquiryPayment',
    { paymentRequestId },
    { timeoutMs: INQUIRY_MS },
  );
  if (!result.ok) {
    return { ok: false, status: result.status === 0 ? 'NETWORK_ERROR' : `HTTP_${result.status}` };
  }
  const { data } = result;
  if (!isRecord(data) || data.status !== 'success') return { ok: false, status: 'INQUIRY_FAILED' };
  const status = isRecord(data.data) ? data.data.paymentStatus : null;
  return typeof status === 'string' && status !== ''
    ? { ok: status === 'SUCCESS', status }
    : { ok: false, status: 'UNKNOWN' };
}
