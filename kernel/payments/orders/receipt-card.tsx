/*
 * Shows a single receipt in a modal as labelled rows, two of which can be pressed to copy a
 * number. The modal keeps its own copy of the last receipt, because the caller closes it by
 * passing null while the content is still needed. `Details` works only from that copy, and
 * `Detail` and `CopyNumber` give its rows their shape.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWhole } from '@/kernel/i18n/clock-format';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { copyOrShow } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { isSettledStatus, statusColor } from './order-status';
import type { OrderReceipt } from './receipt-record';
import { useOrderItemName } from './use-order-item-name';

interface OrderReceiptDetailModalProps {
  /** Null closes it. */
  receipt: OrderReceipt | null;
  onClose: () => void;
}

/** One order whole, with the numbers that a question about it needs. */
export function OrderReceiptDetailModal({ receipt, onClose }: OrderReceiptDetailModalProps) {
  const texts = useTexts(ORDERS_TEXTS);
  const { common } = useTexts();
  // It keeps its words while it fades.
  const [kept, setKept] = useState(receipt);
  // Setting state during rendering makes React render again at once with the new receipt, before
  // the old one can appear. The comparison ends this after one round, and a null receipt never
  // overwrites the kept one.
  if (receipt && receipt !== kept) setKept(receipt);
  // Holds only until the first receipt arrives; from then on the modal stays mounted and `visible`
  // alone opens and closes it.
  if (!kept) return null;
  return (
    <AppCenterModal visible={receipt !== null} onClose={onClose} title={texts.receiptHeader}>
      <View style={styles.body}>
        <AppPanelHeader title={texts.receiptHeader} closeLabel={common.close} onClose={onClose} />
        <Details receipt={kept} />
        <AppButton label={texts.doneBtn} onPress={onClose} />
      </View>
    </AppCenterModal>
  );
}

/**
 * The product row is never without a text: it takes the item's name, then the product id, then the
 * order number. The rows for trade number and channel are left out when the receipt lacks them, as
 * one kept on the device may.
 */
function Details({ receipt }: { receipt: OrderReceipt }) {
  const texts = useTexts(ORDERS_TEXTS);
  const locale = useLocale();
  const nameOf = useOrderItemName();
  const isDark = useIsDark();
  const { reference, at, item, outTradeNo, status, channel, productId } = receipt;
  // A receipt without a status counts as settled, so its entitlement row carries the granted text
  // and the settled color.
  const isSettled = isSettledStatus(status);
  return (
    <View style={styles.rows}>
      <Detail label={texts.productLabel}>
        <AppText style={styles.value}>{nameOf(item) ?? productId ?? reference}</AppText>
      </Detail>
      <Detail label={texts.orderIdLabel}>
        <CopyNumber label={texts.orderIdLabel} value={reference} shown={`#${reference}`} />
      </Detail>
      {outTradeNo && (
        <Detail label={texts.tradeNoLabel}>
          <CopyNumber label={texts.tradeNoLabel} value={outTradeNo} shown={outTradeNo} />
        </Detail>
      )}
      {channel && (
        <Detail label={texts.channelLabel}>
          <AppText style={styles.plain}>
            {channel === 'apple' ? 'Apple StoreKit 2 (In-App Purchase)' : channel}
          </AppText>
        </Detail>
      )}
      <Detail label={texts.settledAtLabel}>
        <AppText style={styles.plain}>{formatWhole(at, locale, '—')}</AppText>
      </Detail>
      <Detail label={texts.entitlementLabel}>
        <AppText style={[styles.value, { color: tagInk(statusColor(isSettled), isDark) }]}>
          {isSettled ? texts.verifiedGranted : texts.pending}
        </AppText>
      </Detail>
    </View>
  );
}

/**
 * Puts the label and its content at opposite ends of one row; the content brings its own text
 * style.
 */
function Detail({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <AppText size="caption" tone="muted">
        {label}
      </AppText>
      {children}
    </View>
  );
}

/**
 * `value` is what gets copied and `shown` what is displayed: order 42 appears as "#42" but is
 * copied as "42". A long trade number may be cut to one line on screen, yet it is copied whole.
 * The label names the number both in the control's label and in the toast.
 */
function CopyNumber({ label, value, shown }: { label: string; value: string; shown: string }) {
  const { copiedToast } = useTexts(ORDERS_TEXTS);
  return (
    <Touchable
      label={`${label} ${shown}`}
      onPress={() => void copyOrShow(value, interpolate(copiedToast, { label }))}
      style={styles.number}
    >
      <AppText tone="accent" numberOfLines={1} style={styles.digits}>
        {shown}
      </AppText>
      <AppIcon name="copy" size={13} />
    </Touchable>
  );
}

/**
 * The texts on the right may shrink, so a long product name wraps within its row instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  rows: { gap: space.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
  },
  value: { flexShrink: 1, fontWeight: '700', textAlign: 'right' },
  plain: { flexShrink: 1, textAlign: 'right' },
  number: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  digits: { flexShrink: 1, fontWeight: '700' },
});
