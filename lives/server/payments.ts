/*
 * Plays the payment side: checkout by card, and orders that are paid with a proof from the phone's
 * store. Its state is in the till, which all users share, and these entries are answered before
 * any session is looked up. A card session is created and then asked for its status. An order is
 * created unpaid, and a confirmation ties one paid token to it.
 */
import type { Answer, Asked } from '../world/line.ts';
import type { Server } from './server.ts';

interface GatewayOrder {
  id: number;
  out_trade_no: string;
  product_id: string;
  channel: string;
  status: 'created' | 'paid';
  created_at: string;
  user: string;
  /** The purchase that has paid for it. */
  token?: string;
}

/** Of all who pay, signed in or not. */
export function createTill() {
  return {
    /** Payments by card, and whether the cashier has the money. */
    cards: new Map<string, { isPaid: boolean }>(),
    orders: [] as GatewayOrder[],
    /** What the phone's store has the money for. */
    paid: new Set<string>(),
    /** Who has got it. */
    credited: new Map<string, string>(),
  };
}

type ForAll = readonly (readonly [RegExp, (asked: Asked, server: Server) => Answer])[];

/**
 * No account is at hand here, so the payer is known by this header alone.
 */
const userOf = ({ headers }: Asked) => headers['x-pay-user'] ?? '';

/** What a proof brings, it brings once. */
function credit(evidence: string, user: string, { till }: Server): string | null {
  const { purchaseToken } = JSON.parse(evidence);
  if (!till.paid.has(purchaseToken)) return null;
  // The first user to bring a token keeps it. Later calls still return the token, so a
  // confirmation can be repeated, but the credit doesn't move.
  if (!till.credited.has(purchaseToken)) till.credited.set(purchaseToken, user);
  return purchaseToken;
}

export const PAYMENTS: ForAll = [
  [
    /^POST \/stripe-api\/create-checkout-session$/,
    (_, { nextId, till }) => {
      const sessionId = nextId('cs');
      till.cards.set(sessionId, { isPaid: false });
      return { body: { status: 'success', sessionId, url: `https://pay.example/${sessionId}` } };
    },
  ],
  [
    /^GET \/stripe-api\/session-status$/,
    ({ query }, { till }) => {
      // An unknown session reads as unpaid and open, just like one that is still waiting for its
      // money.
      const isPaid = till.cards.get(query.get('session_id') ?? '')?.isPaid;
      const [paymentStatus, statusDetail] = isPaid ? ['paid', 'complete'] : ['unpaid', 'open'];
      return { body: { status: 'success', paymentStatus, statusDetail } };
    },
  ],
  [
    /^POST \/api\/v1\/payments\/orders$/,
    (asked, { now, till }) => {
      const { product_id, channel } = asked.body;
      // Ids follow from the length: the first order is 100, the next 101. They stay unique only as
      // long as no order leaves the list.
      const id = 100 + till.orders.length;
      const order: GatewayOrder = {
        ...{ id, out_trade_no: `OT-${id}`, product_id, channel, status: 'created' },
        ...{ created_at: new Date(now()).toISOString(), user: userOf(asked) },
      };
      till.orders.unshift(order);
      return { body: order };
    },
  ],
  [
    /^GET \/api\/v1\/payments\/orders$/,
    (asked, { till }) => ({
      body: { items: till.orders.filter(({ user }) => user === userOf(asked)).slice(0, 20) },
    }),
  ],
  [
    /^POST \/api\/v1\/payments\/orders\/\d+\/confirm$/,
    (asked, server) => {
      // The slashes on both sides keep order 100 from being found in a path with 1001.
      const order = server.till.orders.find(({ id }) => asked.path.includes(`/${id}/`));
      // The proof is credited before the order is judged, so a paid token counts for its user even
      // if the answer is 422 or 409.
      const token = credit(asked.body.evidence, userOf(asked), server);
      if (!order || !token) return { status: 422, body: {} };
      // A token pays for one order. The same order may be confirmed again with its own token,
      // while a second token for it gets 409.
      const isUsed = server.till.orders.some((other) => other !== order && other.token === token);
      if (isUsed || (order.token ?? token) !== token) return { status: 409, body: {} };
      Object.assign(order, { status: 'paid', token });
      return { body: order };
    },
  ],
  [
    /^POST \/api\/v1\/payments\/restore$/,
    (asked, server) => {
      for (const evidence of asked.body.evidence) credit(evidence, userOf(asked), server);
      return { body: { owned_product_ids: [] } };
    },
  ],
];
