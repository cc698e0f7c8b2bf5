import { StyleSheet, View } from 'react-native';
import type { PowerCreditPack } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { useCurrency } from '@/kernel/hooks';
import { formatPrice } from '@/kernel/i18n/currency-quote';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardRibbon } from '@/kernel/payments/checkout/card-ribbon';
import { effectiveBonus } from '@/kernel/payments/checkout/effective-bonus';
import { payLabel } from '@/kernel/payments/orders/order-item';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { cyan } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { bonusPercent, packListPrice, packTagColor } from './pack-figures';

interface CheckoutPackCardProps {
  pack: PowerCreditPack;
  isSelected: boolean;
  disabled?: boolean;
  /** It is bought through the phone's store. */
  isStore?: boolean;
  onSelect: (packId: string) => void;
}

export function CheckoutPackCard({
  pack,
  isSelected,
  disabled = false,
  isStore = false,
  onSelect,
}: CheckoutPackCardProps) {
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const { packCard } = useTexts(CHECKOUT_TEXTS);
  const { hold } = useTexts(CHECKOUT_TEXTS).plans;
  const currency = useCurrency();
  const unit = useTaskPricing().getCreditUnitName(useLocale());
  const isDark = useIsDark();
  const colors = useColors();

  const bonus = effectiveBonus(pack, isStore);
  const total = groupCount(pack.credits + bonus);
  const tag = pack.tagKey && payLabel(pay, pack.tagKey);
  const price = formatPrice(pack, currency).display;
  const listPrice = packListPrice(pack, currency);
  const percent = bonusPercent(pack, bonus);
  const badge =
    bonus > 0
      ? interpolate(packCard.bonusText, { bonus: groupCount(bonus), percent })
      : packCard.standardPack;
  const reading = [`${total} ${unit}`, tag, price];
  const ink = isSelected && { color: tagInk(cyan, isDark) };

  return (
    <Touchable
      label={reading.filter(Boolean).join(', ')}
      worded
      hint={disabled ? hold.settlingHold : undefined}
      selected={isSelected}
      disabled={disabled}
      onPress={() => onSelect(pack.id)}
      repeats
      hitSlop={0}
      style={[
        styles.card,
        cardLook(colors, isDark),
        isSelected && { borderColor: cyan, backgroundColor: colorAlpha(cyan, 0.08) },
      ]}
      pressedStyle={styles.pressed}
    >
      <View style={styles.words}>
        <AppText selectable={false} numberOfLines={1} style={[styles.strong, ink]}>
          {total}
        </AppText>
        <AppText selectable={false} size="caption" tone="muted" numberOfLines={1} style={ink}>
          {unit}
        </AppText>
        <AppText
          selectable={false}
          numberOfLines={1}
          style={[styles.badge, { color: colors.textMuted }]}
        >
          {badge}
        </AppText>
        <AppText selectable={false} numberOfLines={1} style={[styles.strong, styles.price, ink]}>
          {price}
        </AppText>
        {listPrice && (
          <AppText
            selectable={false}
            numberOfLines={1}
            style={[styles.list, { color: colors.textMuted }]}
          >
            {listPrice}
          </AppText>
        )}
      </View>
      {tag ? <CardRibbon text={tag} color={packTagColor(pack)} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: radius.md, overflow: 'visible' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  words: {
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 2,
    paddingTop: space.lg,
    paddingBottom: space.md,
  },
  strong: { fontWeight: '800' },
  badge: { fontSize: 11, fontWeight: '600', textAlign: 'center' },
  price: { marginTop: space.xs },
  list: { fontSize: 11, textDecorationLine: 'line-through' },
});
