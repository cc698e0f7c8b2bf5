import { StyleSheet, View } from 'react-native';
import { ORDER_NUMBERS_TEXTS } from '@/kernel/i18n/modules/order-numbers/en';
import { ORDERS_TEXTS } from '@/kernel/i18n/modules/orders/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { copyValue } from './copy-value';
import { isSettledStatus, statusColor } from './order-status';
import type { OrderReceipt } from './receipt-record';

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
  const numbers = useTexts(ORDER_NUMBERS_TEXTS);
  const colors = useColors();
  const { reference, status, channel } = receipt;
  const isSettled = isSettledStatus(status);
  const said = isSettled ? texts.completed : texts.pending;
  const reading = [name ?? numbers.lastOrder, reference, when, !isSettled && said];
  return (
    <PressArea
      label={reading.filter(Boolean).join('，')}
      onPress={onOpen}
      actions={
        <Touchable
          label={`${numbers.lastOrderCopy} ${reference}`}
          onPress={() => void copyValue(reference, numbers.lastOrderCopied)}
          style={styles.copy}
        >
          <AppText size="caption" tone="accent" style={styles.bold}>
            {numbers.lastOrderCopy}
          </AppText>
        </Touchable>
      }
      style={[styles.card, cardLook(colors, useIsDark())]}
      areaStyle={styles.area}
    >
      <View style={styles.line}>
        <AppText numberOfLines={1} style={styles.name}>
          {name ?? reference}
        </AppText>
        <View style={styles.status}>
          <FeedTag text={said} color={statusColor(isSettled)} />
        </View>
      </View>
      <AppText size="caption" tone="muted">
        {[numbers.orderRefLine(reference, when), channel === 'apple' ? 'Apple IAP' : channel]
          .filter(Boolean)
          .join(' · ')}
      </AppText>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { paddingEnd: space.md, borderRadius: radius.md },
  area: { flexDirection: 'column', alignItems: 'stretch', gap: space.xs, padding: space.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flexShrink: 1, fontWeight: '700' },
  status: { flexShrink: 0 },
  copy: { paddingVertical: space.sm },
  bold: { fontWeight: '700' },
});
