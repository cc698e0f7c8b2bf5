import { fieldOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asWord, isRecord, type JsonRecord } from '@/kernel/net/values';

// What the phone's store writes on a purchase. Its releases name the same things differently.

export const PROVIDER = 'google_play';

const STATE_KEYS = ['purchaseState', 'purchase_state', 'transactionState'];
const PENDING_WORDS = ['pending', 'deferred'];
/** Google Play's own number for a purchase that is not paid yet. */
const PENDING_NUMBER = 2;
const SIGNED_TOKEN = /^[^.]*\.[^.]*\.[^.]*$/;

interface StorePurchaseProof {
  purchaseToken?: string;
  transactionId?: string;
  jws?: string;
  signature?: string;
  dataAndroid?: string;
}

/** The purchase of an event or an answer, which may be a list. */
export function asPurchase(told: unknown): JsonRecord | null {
  const rows: unknown[] = Array.isArray(told) ? told : [told];
  return rows.find(isRecord) ?? null;
}

export function productOf(purchase: unknown): string | null {
  return textOf(purchase, ['productId', 'product_id']);
}

/** Who asked for it (`account-mark.ts`); null when the store doesn't say. */
export function markOf(purchase: unknown): string | null {
  return textOf(purchase, 'obfuscatedAccountIdAndroid');
}

export function proofOf(purchase: unknown): StorePurchaseProof {
  const purchaseToken = textOf(purchase, ['purchaseToken', 'purchase_token']);
  const signed = [
    'verificationResultIOS',
    'transactionJws',
    'signedTransaction',
    'transactionReceipt',
  ];
  return withoutNone({
    purchaseToken,
    transactionId: textOf(purchase, ['transactionId', 'transaction_id']),
    jws:
      textOf(purchase, signed) ?? (SIGNED_TOKEN.test(purchaseToken ?? '') ? purchaseToken : null),
    signature: textOf(purchase, ['signatureAndroid', 'dataSignature', 'signature']),
    dataAndroid: textOf(purchase, ['dataAndroid', 'originalJson', 'receipt']),
  });
}

/** What names the payment: nobody can prove one without it. */
export function tokenOf(purchase: unknown): string | null {
  const { purchaseToken, transactionId, jws, signature } = proofOf(purchase);
  return purchaseToken ?? transactionId ?? jws ?? signature ?? null;
}

/** The proof as the pay gateway checks it: a JSON text. */
export function ticketFromPurchase(purchase: unknown): string {
  const { transactionId, purchaseToken, jws, signature, dataAndroid } = proofOf(purchase);
  return JSON.stringify({
    provider: PROVIDER,
    productId: productOf(purchase) ?? undefined,
    transactionId,
    purchaseToken,
    jws,
    orderId: textOf(purchase, ['id', 'orderId']) ?? undefined,
    signature,
    dataAndroid,
  });
}

/** Whether the money for a purchase has not come yet. */
export function isPending(purchase: unknown): boolean {
  const isWaiting = fieldOf(purchase, STATE_KEYS, (state) => {
    if (typeof state === 'number') return state === PENDING_NUMBER;
    const word = asWord(state);
    return word && PENDING_WORDS.includes(word);
  });
  return isWaiting === true;
}

/** Whether a product is a subscription. All others are used up, and can be bought again. */
export function isSubscription(productId: string): boolean {
  return productId.includes('vip.');
}
