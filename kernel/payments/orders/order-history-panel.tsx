/*
 * Lists the present user's receipts from `orderReceipts`, has them synced for the current account,
 * and opens one of them in a modal. Rows, count and copy button all draw on the same `receipts`
 * value, so a sync that changes it updates them together. The opened receipt is the only state
 * held here, and it is tied to the account under which it was pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-open';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { copyOrderRefs } from './copy-order-refs';
import { orderReceipts } from './order-receipts';
import { OrderRow } from './order-row';
import { OrderReceiptDetailModal } from './receipt-card';
import type { OrderReceipt } from './receipt-record';
import { useOrderItemName } from './use-order-item-name';
import { useOrderSync } from './use-order-sync';

/** The body of the order history sheet. */
export function OrderHistoryPanel() {
  const texts = useTexts(ORDERS_TEXTS);
  const { historyTakeAll } = useTexts(ORDERS_TEXTS).numbers;
  const locale = useLocale();
  const { common } = useTexts();
  const isGuest = useSession().kind !== 'signed-in';
  const account = useSessionIdentityKey();
  const nameOf = useOrderItemName();
  const stampOf = useDayStamps(locale);
  const receipts = useValue(orderReceipts);
  const { syncing, missed, sync } = useOrderSync(account);
  // The account key is stored beside the receipt, so a switch of account hides the modal by
  // comparison alone, with no effect to reset it. The receipt is the object that was pressed: a
  // later sync changes the row but not the card that is already open.
  const [opened, setOpened] = useState<{ receipt: OrderReceipt; account: string } | null>(null);
  // An empty list counts as an answer only when no sync is running and none was missed. Otherwise
  // `rows` is null, so "no orders" is not claimed too early. With 3 receipts at hand they stay
  // listed even after a missed sync.
  const isKnown = receipts.length > 0 || !(syncing || missed);

  // Serves both the button in the header and the list's retry, so either way the outcome is told
  // by a toast.
  async function refresh() {
    if (await sync()) showToast(texts.syncedToast, { type: 'success' });
    else showToast(texts.syncMissedToast, { type: 'warning' });
  }

  // Used only when there are receipts, so with none the refresh button is absent and `onRetry` is
  // the way to ask again.
  const header = (
    <View style={styles.head}>
      <AppText style={styles.status}>
        {syncing ? texts.syncing : interpolate(texts.countReceipts, { count: receipts.length })}
      </AppText>
      <AppIconButton
        name="refresh"
        accessibilityLabel={texts.refreshOrdersA11y}
        busy={syncing}
        onPress={() => void refresh()}
      />
    </View>
  );

  // A row's name falls back from the item's name to the product id and then to null, for which
  // `OrderRow` shows the order number. Guests get a sign-in action in the empty state; for a
  // signed-in user the handler is undefined.
  return (
    <>
      <AppList
        rows={isKnown ? receipts : null}
        reading={syncing}
        failure={missed}
        onRetry={refresh}
        empty={
          <SignedEmpty
            icon="coins"
            title={texts.emptyTitle}
            body={texts.emptyBody}
            actionLabel={common.signIn}
            onAction={isGuest ? openAuth : undefined}
          />
        }
        rowKey={({ reference }) => reference}
        renderRow={(receipt) => (
          <OrderRow
            receipt={receipt}
            name={nameOf(receipt.item) ?? receipt.productId ?? null}
            when={stampOf(receipt.at, '')}
            onOpen={() => setOpened({ receipt, account })}
          />
        )}
        header={receipts.length > 0 ? header : null}
        footer={
          receipts.length > 0 ? (
            <View style={styles.foot}>
              <AppButton
                variant="ghost"
                label={historyTakeAll}
                onPress={() => void copyOrderRefs(receipts, nameOf)}
              />
            </View>
          ) : null
        }
      />
      <OrderReceiptDetailModal
        // Nobody sees what was open under another account.
        receipt={opened?.account === account ? opened.receipt : null}
        onClose={() => setOpened(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  status: { flex: 1, fontWeight: '600' },
  foot: { paddingTop: space.sm },
});
