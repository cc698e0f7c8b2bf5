import { siteRoot } from '@/kernel/env/site-root';
import { ask } from '@/kernel/net/ask';
import { recordOf, textOf } from '@/kernel/net/fields';
import { createHttp } from '@/kernel/net/http-client';

export interface AntomInquiry {
  /** The payment has settled. */
  ok: boolean;
  status: string;
}

const INQUIRY_MS = 8000;

/** Never fails: what went wrong stands in the status. */
export async function inquiryAntomPayment(paymentRequestId: string): Promise<AntomInquiry> {
  const http = createHttp({ baseUrl: siteRoot(), timeoutMs: INQUIRY_MS });
  const body = { paymentRequestId };
  const result = await ask({ http, path: '/payment/inquiryPayment', body }, readInquiry);
  if (result.ok) return result.value;
  const { status } = result.failure;
  return { ok: false, status: status === 0 ? 'NETWORK_ERROR' : `HTTP_${status}` };
}

function readInquiry(body: unknown): AntomInquiry {
  if (textOf(body, 'status') !== 'success') return { ok: false, status: 'INQUIRY_FAILED' };
  const status = textOf(recordOf(body, 'data'), 'paymentStatus') ?? 'UNKNOWN';
  return { ok: status === 'SUCCESS', status };
}
