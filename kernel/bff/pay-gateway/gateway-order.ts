import { numberOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';

/** An order as the pay gateway keeps it, in the gateway's own names. */
export interface GatewayOrder {
  id: number;
  out_trade_no: string;
  /** "paid", "completed", "pending" … */
  status: string;
  /** Empty when it is not known. */
  channel: string;
  product_id: string;
  store_product_id?: string;
  settlement?: 'lab';
  /** What has to happen for it to be paid. */
  intent?: GatewayIntent;
  created_at?: string;
  updated_at?: string;
}

interface GatewayIntent {
  kind?: string;
  storeProductId?: string;
  checkoutUrl?: string;
  sessionId?: string;
}

const LONGEST_CHANNEL = 32;
/** The phone's store names our products with it, the gateway without. */
const STORE_PREFIX = /^cc\.[^.]+\.app\./;

/** "credits.5000" */
export function gatewayProductId(storeId: string): string {
  return storeId.replace(STORE_PREFIX, '');
}

export function readGatewayOrder(record: unknown): GatewayOrder | null {
  const id = numberOf(record, 'id');
  const out_trade_no = textOf(record, 'out_trade_no');
  const status = textOf(record, 'status');
  const product_id = textOf(record, 'product_id');
  if (id === null || !out_trade_no || !status || !product_id) return null;
  const intent = recordOf(record, 'intent');
  return withoutNone({
    id,
    out_trade_no,
    status,
    channel: textOf(record, 'channel', { max: LONGEST_CHANNEL }) ?? '',
    product_id,
    store_product_id: textOf(record, 'store_product_id'),
    settlement: textOf(record, 'settlement') === 'lab' ? ('lab' as const) : null,
    intent:
      intent &&
      withoutNone({
        kind: textOf(intent, 'kind'),
        storeProductId: textOf(intent, 'storeProductId'),
        checkoutUrl: textOf(intent, 'checkoutUrl'),
        sessionId: textOf(intent, 'sessionId'),
      }),
    created_at: textOf(record, 'created_at'),
    updated_at: textOf(record, 'updated_at'),
  });
}
