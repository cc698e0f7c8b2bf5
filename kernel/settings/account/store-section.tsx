/*
 * Gathers what the store offers an account: restoring purchases, managing a subscription and
 * looking up past orders. Each part appears on its own condition, and dividers are drawn only
 * between parts that are there. A deletion in progress, handed down by the parent, disables
 * restoring and managing and replaces their hints with the reason. The order rows stay usable,
 * since they only copy a reference or open the history.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { mayHoldSubscription } from '@/kernel/payments/membership/held-plans';
import {
  canManageSubscription,
  openSubscriptionCenter,
} from '@/kernel/payments/membership/subscription-centre';
import { deviceReceipts, orderReceipts } from '@/kernel/payments/orders/order-receipts';
import type { OrderReceipt } from '@/kernel/payments/orders/receipt-record';
import { useOrderItemName } from '@/kernel/payments/orders/use-order-item-name';
import { useStoreRestore } from '@/kernel/payments/restore/use-store-restore';
import { useStoreErrand } from '@/kernel/payments/store/store-line';
import { usePayCatalog } from '@/kernel/payments/use-pay-catalog';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { useValue } from '@/kernel/signals/use-value';
import { openAuth, openOrderHistory } from '@/kernel/surfaces/chrome/chrome-sheets';
import { copyOrShow } from '@/kernel/ui/share/copy-and-tell';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';

interface SettingsStoreSectionProps {
  /** The account is being deleted: nothing may be begun for it any more. */
  deleting: boolean;
}

/** What was bought, and how it comes back or ends. There is none where nothing is sold and nothing was bought. */
export function SettingsStoreSection({ deleting }: SettingsStoreSectionProps) {
  const { storeTitle, deleteHolding } = useTexts(PROFILE_EDIT_TEXTS);
  const { restorePurchasesDesc } = useTexts(SETTINGS_TEXTS);
  const sells = useModuleOn('pay.gateway');
  // Takes the first receipt, or undefined when there is none, so the source has to hold an array
  // even when empty.
  const [newest] = useValue(orderReceipts);
  const { plans } = usePayCatalog();
  // The balance hook is an argument on the left side, so it runs on every render. Moved to the
  // right of && it would be skipped at times and break the order of hooks; canManageSubscription
  // is asked only when a subscription is possible.
  const canManage = mayHoldSubscription(plans, useWalletBalance()) && canManageSubscription();
  // What remains in restoreRow is spread onto the row as props. The hint, chevron and onPress
  // written after the spread win over any of the same name.
  const { canRestore, restore, ...restoreRow } = useStoreRestore('settings', {
    disabled: deleting,
    onNeedSignIn: openAuth,
  });
  // Placed after all hooks, which must run on every render. The module has to be on and at least
  // one part has to be there, otherwise an empty card would be drawn.
  if (!sells || !(canRestore || canManage || newest)) return null;
  return (
    <SettingsSection title={storeTitle}>
      <SettingsCard>
        {canRestore && (
          <SettingsRow
            {...restoreRow}
            hint={deleting ? deleteHolding : restorePurchasesDesc}
            chevron={false}
            onPress={restore}
          />
        )}
        {canRestore && canManage && <SettingsDivider />}
        {canManage && <ManageRow deleting={deleting} />}
        {newest && (canRestore || canManage) && <SettingsDivider />}
        {newest && <OrderRows newest={newest} />}
      </SettingsCard>
    </SettingsSection>
  );
}

function ManageRow({ deleting }: SettingsStoreSectionProps) {
  const texts = useTexts(CHECKOUT_TEXTS).subscription;
  const { deleteHolding } = useTexts(PROFILE_EDIT_TEXTS);
  const { holding } = useTexts(MEMBERSHIP_TEXTS).storeLine;
  const errand = useStoreErrand();
  // A deletion goes before an errand of the store. The row is disabled by a comparison with null,
  // so an idle errand has to be exactly null: undefined would disable the row while its hint still
  // looked normal.
  const reason = deleting ? deleteHolding : errand && holding[errand];

  return (
    <SettingsRow
      external
      label={texts.manage}
      hint={reason ?? texts.manageHint}
      disabled={reason !== null}
      onPress={() => void openSubscriptionCenter()}
    />
  );
}

/**
 * The last order shows its reference and copies it when pressed; the second row opens the history.
 */
function OrderRows({ newest: { reference, at, item } }: { newest: OrderReceipt }) {
  const texts = useTexts(ORDERS_TEXTS).numbers;
  const { history } = useTexts(ORDERS_TEXTS).receipt;
  const name = useOrderItemName()(item);
  const when = useDayStamps(useLocale())(at, '');
  // Counted from the device's receipts, not from the source of the newest one, so the count may be
  // missing beside a last order. A null list counts as 0 and gives no hint.
  const keptHere = useValue(deviceReceipts)?.length ?? 0;
  // With a name the hint uses the name and the day; without one, the day alone. If both are
  // missing the result is empty, and the || below then falls back to the general hint, which ??
  // would not do for an empty string.
  const aboutLast = name ? texts.lastOrderOf(name, when) : when && texts.lastOrderAt(when);
  return (
    <>
      <SettingsRow
        label={texts.lastOrder}
        value={reference}
        hint={aboutLast || texts.lastOrderHint}
        chevron={false}
        onPress={() => void copyOrShow(reference, texts.lastOrderCopied)}
      />
      <SettingsDivider />
      <SettingsRow
        label={history}
        hint={keptHere > 0 ? texts.historyCount(keptHere) : null}
        onPress={openOrderHistory}
      />
    </>
  );
}
