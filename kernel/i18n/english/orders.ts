/*
 * Holds the English wording for purchase history, receipts and the state of a payment. Simple
 * texts are strings, some with {count} or {label} to be replaced, while the numbers group builds
 * its lines with functions that drop missing parts or pick the singular. Several of those lines
 * are made to be joined: one function returns a piece that another takes in.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * {label} in copiedToast fits the receipt labels: with orderIdLabel it reads “Order number
 * copied”. The three paid… texts under numbers all confirm the payment but differ in where the
 * purchase went: to the account signed in before, to a guest, or to the account that ordered. The
 * text unheard promises that pressing again charges nothing twice, so show it only where a
 * repeated press checks or resumes the same order.
 */
export const ORDERS_TEXTS = defineTexts('orders', {
  syncing: 'Updating…',
  countReceipts: 'Orders: {count}',
  refreshBtn: 'Refresh',
  refreshOrdersA11y: 'Refresh your orders',
  syncedToast: 'Your orders are up to date',
  syncMissedToast: 'Couldn’t reach your orders — try again',
  completed: 'Paid',
  pending: 'Not completed',
  receiptHeader: 'Receipt',
  productLabel: 'Item',
  orderIdLabel: 'Order number',
  tradeNoLabel: 'Payment number',
  channelLabel: 'Paid with',
  settledAtLabel: 'Date',
  entitlementLabel: 'Status',
  verifiedGranted: 'Paid and added',
  doneBtn: 'Done',
  copiedToast: '{label} copied',
  emptyTitle: 'No purchases yet',
  emptyBody: 'Credits and memberships you buy show here with their order number.',
  numbers: {
    // Adds the order number to a finished text: ('Paid', 'A17') gives “Paid · Order A17”.
    withRef: (text: string, reference: string) => `${text} · Order ${reference}`,
    // Must keep the wording of withRef before the bracket, so that the line does not seem to
    // change order when “(copied)” appears.
    withRefCopied: (text: string, reference: string) => `${text} · Order ${reference} (copied)`,
    lastOrder: 'Last order',
    // Needs a time; an empty one would leave the line starting with the dot. lastOrderOf covers
    // the case without a time, but needs a name.
    lastOrderAt: (when: string) => `${when} · tap to copy the order number`,
    // The time may be empty, and its separator goes with it: ('Yearly', '') gives “Yearly · tap to
    // copy the order number”, without two dots in a row.
    lastOrderOf: (name: string, when: string) =>
      when
        ? `${name} · ${when} · tap to copy the order number`
        : `${name} · tap to copy the order number`,
    lastOrderHint: 'Tap to copy the order number — quote it when asking about this purchase',
    lastOrderCopied: 'Order number copied',
    lastOrderCopy: 'Copy',
    // The singular leaves out the number altogether. Zero falls into the plural branch and would
    // read “The last 0 order numbers”, so use this only when at least one is kept.
    historyCount: (count: number) =>
      count === 1
        ? 'The last order number is kept on this device'
        : `The last ${count} order numbers are kept on this device`,
    historyHint: 'Tap a row to copy that order number',
    // An empty time drops the separator too: ('A17', '') gives “Order A17”, and ('A17', '3 May')
    // gives “Order A17 · 3 May”.
    orderRefLine: (reference: string, when: string) =>
      when ? `Order ${reference} · ${when}` : `Order ${reference}`,
    // Puts a product name before a line such as the one orderRefLine returns: “Yearly” with “Order
    // A17 · 3 May” becomes “Yearly · Order A17 · 3 May”. The word “Order” comes from that line, so
    // a bare number would stand without it.
    orderRefLineOf: (name: string, line: string) => `${name} · ${line}`,
    historyTakeAll: 'Copy every order number',
    // Counts what was copied, not what is kept. A copy that fails has its own text in
    // historyTakeFailed, so this one is for a count of at least 1.
    historyTaken: (count: number) =>
      count === 1 ? '1 order number copied' : `${count} order numbers copied`,
    historyTakeFailed: 'That did not copy — tap a row to copy that order number',
    // The amount is a string, so digit grouping is done before the call: ('1,200', 'credits')
    // gives “1,200 credits added”.
    landedCredits: (amount: string, unit: string) => `${amount} ${unit} added`,
    // Takes the tier name as the user sees it, not an internal key, since it opens the sentence.
    landedTier: (tier: string) => `${tier} is live`,
    paidNotYours: 'Payment completed — it belongs to the account you were signed in to before',
    paidAsGuest: 'You paid as a guest — sign out to use what you bought',
    paidElsewhere: 'Payment completed — it belongs to the account that ordered it',
  },
  receipt: {
    history: 'Purchase history',
  },
  unheard:
    'No answer yet, but it may have gone through. Press again in a minute to check: you pay only once.',
});
