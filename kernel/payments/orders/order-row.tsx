/*
 * Draws one order as a card that opens on a press, with a separate control that copies its number.
 * The receipt supplies number, status and channel, while the name and the date arrive as finished
 * words from the caller. Whether the order is settled is worked out once and decides the tag's
 * text and color as well as the spoken label.
 */
import { StyleSheet, View } from 'react-native';
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { copyOrShow } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark, useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { isSettledStatus, statusColor } from './order-status';
import type { OrderReceipt } from './receipt-record';

/**
 * `name` and `when` come ready made, so the row does no lookup of products or dates itself.
 */
interface OrderRowProps {
  receipt: OrderReceipt;
  /** What was bought. */
  name: string | null;
  /** When, in words. */
  when: string;
  onOpen: () => void;
}

export function OrderRow({ receipt, name, when, onOpen }: OrderRowProps) {
  const texts = useTexts(ORDERS_TEXTS);
  const numbers = useTexts(ORDERS_TEXTS).numbers;
  const colors = useColors();
  const isLarge = useLargeText();
  const stack = useStacking();
  // Both `status` and `channel` may be missing. Without a channel the line of facts is just the
  // number and the date, as empty parts are filtered out before joining.
  const { reference, status, channel } = receipt;
  // A missing status counts as settled, as do "completed" and "paid"; any other status is shown as
  // pending.
  const isSettled = isSettledStatus(status);
  const said = isSettled ? texts.completed : texts.pending;
  // The label for the whole card. Only a pending order has its state read out: a settled one puts
  // `false` here, which the filter drops together with an empty `when`. A settled order 42 with
  // neither name nor date is read as the `lastOrder` text followed by 42.
  const reading = [name ?? numbers.lastOrder, reference, when, !isSettled && said];
  return (
    <PressArea
      label={reading.filter(Boolean).join('，')}
      onPress={onOpen}
      actions={
        <Touchable
          label={`${numbers.lastOrderCopy} ${reference}`}
          onPress={() => void copyOrShow(reference, numbers.lastOrderCopied)}
          style={styles.copy}
        >
          <AppText size="caption" tone="accent" style={styles.bold}>
            {numbers.lastOrderCopy}
          </AppText>
        </Touchable>
      }
      actionsBelow={isLarge}
      style={[styles.card, cardLook(colors, useIsDark())]}
      areaStyle={styles.area}
    >
      <View style={[styles.line, stack.row]}>
        <AppText numberOfLines={2} style={styles.name}>
          {name ?? reference}
        </AppText>
        <View style={styles.status}>
          <FeedTag text={said} color={statusColor(isSettled)} />
        </View>
      </View>
      <AppText size="caption" tone="muted" style={styles.facts}>
        {[numbers.orderRefLine(reference, when), channel === 'apple' ? 'Apple IAP' : channel]
          .filter(Boolean)
          .join(' · ')}
      </AppText>
    </PressArea>
  );
}

/**
 * The name may shrink and wrap to two lines while the status may not, so a long name doesn't
 * squeeze the tag.
 */
const styles = StyleSheet.create({
  card: { paddingEnd: space.md, borderRadius: radius.md },
  area: { flexDirection: 'column', alignItems: 'stretch', gap: space.xs, padding: space.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flexShrink: 1, fontWeight: '700' },
  // Below the name, in whichever direction it runs.
  facts: { alignSelf: 'flex-start' },
  status: { flexShrink: 0 },
  copy: { paddingVertical: space.sm },
  bold: { fontWeight: '700' },
});
