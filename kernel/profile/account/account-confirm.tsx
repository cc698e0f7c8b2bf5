/*
 * Builds the one dialog that stands before both a sign-out and a deletion; `asked` picks the
 * wording, and null hides it. The shelf counts, the wallet and the pay catalog decide which
 * paragraphs and extra buttons join the plain question. Confirming runs `commit`, while the extra
 * answers let the user save order numbers or see to a subscription before anything is deleted.
 */
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { mayHoldSubscription } from '@/kernel/payments/membership/held-plans';
import {
  canManageSubscription,
  openSubscriptionCenter,
} from '@/kernel/payments/membership/subscription-centre';
import { copyOrderRefs } from '@/kernel/payments/orders/copy-order-refs';
import { loadOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { useOrderItemName } from '@/kernel/payments/orders/use-order-item-name';
import { usePayCatalog } from '@/kernel/payments/use-pay-catalog';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { saidAfter, shelvesToldOnDelete, shelvesToldOnSignOut } from './shelf-words';
import type { AccountDanger } from './use-account-danger';
import { useCountedShelves } from './use-shelves';

/** Asks before a sign-out or a deletion, and tells what becomes of what lies on this device. */
export function AccountConfirm({ asked, commit, dismiss }: AccountDanger) {
  const { settings } = useTexts();
  const auth = useTexts(AUTH_TEXTS);
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const subscription = useTexts(CHECKOUT_TEXTS).subscription;
  const locale = useLocale();
  const nameOf = useOrderItemName();
  // Counting is on just while a question is open. Until the counts are there, the body has to do
  // without them.
  const counts = useCountedShelves(asked !== null);
  const deletes = asked === 'delete';
  const wallet = useWalletBalance();
  // `deletes` comes last on purpose: put first, it would skip the `usePayCatalog` hook on a
  // sign-out and change the order of hooks between renders.
  const keepsPaying = mayHoldSubscription(usePayCatalog().plans, wallet) && deletes;

  function fateOfDevice(): string | null {
    // A deletion still warns in general words before the counts arrive; a sign-out then says
    // nothing of the device.
    if (!counts) return deletes ? texts.deleteClearsLocal : null;
    const told = deletes ? shelvesToldOnDelete : shelvesToldOnSignOut;
    const said = told(counts, texts, locale);
    if (!said) return null;
    return deletes
      ? texts.deleteClearsThese(saidAfter(said))
      : texts.signOutKeepsThese(saidAfter(said));
  }

  const copyOrders = async () => copyOrderRefs(await loadOrderReceipts(), nameOf);

  // Takes the question back before leaving for the subscription, so the account is not deleted on
  // this way.
  function cancelFirst() {
    dismiss();
    void openSubscriptionCenter();
  }

  const orders = deletes && counts ? counts.orders : 0;
  // Paragraphs that don't apply are null or false. The filter below drops them, so that `join`
  // leaves no empty gaps.
  const body = [
    deletes ? settings.deleteAccountConfirm : auth.signOutBody,
    fateOfDevice(),
    orders > 0 && texts.deleteNoteOrders,
    keepsPaying && subscription.deleteKeepsSubscription,
  ];
  const before = [
    keepsPaying &&
      canManageSubscription() && {
        label: subscription.cancelFirst,
        onPress: cancelFirst,
      },
    orders > 0 && { label: texts.deleteTakeOrders(orders), onPress: () => void copyOrders() },
  ];
  return (
    <AppConfirm
      visible={asked !== null}
      tone={deletes ? 'danger' : 'default'}
      title={deletes ? settings.deleteAccount : auth.signOut}
      body={body.filter(Boolean).join('\n\n')}
      confirmLabel={deletes ? settings.deleteAccount : auth.signOut}
      alternates={before.filter((answer) => answer !== false)}
      onConfirm={commit}
      onClose={dismiss}
    />
  );
}
