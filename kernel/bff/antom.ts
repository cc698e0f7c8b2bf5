/*
 * Creates a payment order and later asks how that payment stands. The paymentRequestId from the
 * first answer is what the inquiry needs, so an order without one is refused. A failed order
 * carries a reason; a failed inquiry comes back as an ordinary value with ok false.
 */
import { siteRoot } from '@/kernel/env/site-root';
import { ask } from '@/kernel/net/ask';
import { listOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import { createHttp } from '@/kernel/net/http-client';
import { askCashier, type CashierOrder, cashierAddress } from './cashier-order';

export interface AntomPayOrder {
  /** The id of this payment in all further requests. */
  paymentRequestId: string;
  paymentId?: string;
  /** A page, or a link into a wallet app. */
  cashierUrl: string;
  /** Opens the wallet app itself. */
  schemeUrl?: string;
  qrCodeUrl?: string;
}

/** The order in the service's own names. */
interface AntomOrderBody {
  env: 'production';
  paymentMethodType: string;
  /** In major units. */
  amountValue: number;
  amountUSD: number;
  productMode: string;
  billingCycle: string;
  currency: string;
  terminalType: 'APP';
  buyerId: string;
  username: string;
  packageId: string;
  orderDescription: string;
}

/**
 * The status is either the service's own payment status or one of the codes made below, so compare
 * `ok` and not the text to learn whether it was paid.
 */
export interface AntomInquiry {
  /** The payment has settled. */
  ok: boolean;
  status: string;
}

const CREATE_MS = 15_000;
const INQUIRY_MS = 8000;

export function askAntomOrder(body: AntomOrderBody): Promise<CashierOrder<AntomPayOrder>> {
  return askCashier({ path: '/payment/pay', body }, CREATE_MS, readOrder);
}

/** Never fails: what went wrong stands in the status. */
export async function inquiryAntomPayment(paymentRequestId: string): Promise<AntomInquiry> {
  const http = createHttp({ baseUrl: siteRoot(), timeoutMs: INQUIRY_MS });
  const body = { paymentRequestId };
  const result = await ask({ http, path: '/payment/inquiryPayment', body }, readInquiry);
  if (result.ok) return result.value;
  const { status } = result.failure;
  // A failure with status 0 had no HTTP answer to report; a 503 becomes HTTP_503.
  return { ok: false, status: status === 0 ? 'NETWORK_ERROR' : `HTTP_${status}` };
}

function readInquiry(body: unknown): AntomInquiry {
  // This outer status tells whether the inquiry itself worked. The state of the payment stands in
  // data.paymentStatus, and only exactly SUCCESS there counts as settled.
  if (textOf(body, 'status') !== 'success') return { ok: false, status: 'INQUIRY_FAILED' };
  const status = textOf(recordOf(body, 'data'), 'paymentStatus') ?? 'UNKNOWN';
  return { ok: status === 'SUCCESS', status };
}

function readOrder(body: unknown): CashierOrder<AntomPayOrder> {
  const data = recordOf(body, 'data');
  if (textOf(body, 'status') !== 'success') {
    const said = textOf(body, 'message') ?? textOf(recordOf(data, 'result'), 'resultMessage');
    return { ok: false, reason: said ?? 'create_failed' };
  }
  const paymentRequestId = textOf(body, 'paymentRequestId') ?? textOf(data, 'paymentRequestId');
  // The order is a preference: an ordinary page first, then the two redirect forms, and links into
  // an app last. Only the first text found goes through cashierAddress; if nothing comes out of
  // it, the next one is not tried.
  const cashierUrl = cashierAddress(
    textOf(data, ['normalUrl', 'cashierUrl']) ??
      textOf(recordOf(data, 'redirectActionForm'), 'redirectUrl') ??
      textOf(recordOf(data, 'paymentActionForm'), 'redirectUrl') ??
      textOf(data, ['applinkUrl', 'schemeUrl']),
  );
  if (!paymentRequestId || !cashierUrl) return { ok: false, reason: 'no_cashier_url' };
  // Object() leaves a record as it is and turns null into an empty object, which simply has no
  // codeValue.
  const codes = listOf(recordOf(data, 'orderCodeForm'), 'codeDetails', (code) => Object(code));
  const order = {
    paymentRequestId,
    paymentId: textOf(data, 'paymentId'),
    cashierUrl,
    schemeUrl: cashierAddress(textOf(data, 'schemeUrl')),
    qrCodeUrl: textOf(codes?.[0], 'codeValue'),
  };
  return { ok: true, order: withoutNone(order) };
}
