import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { getAntomChannelName } from '@/kernel/payments/antom/channel-name';
import {
  type AntomChannel,
  type AntomMethodType,
  VISIBLE_ANTOM_CHANNELS,
} from '@/kernel/payments/antom/channels';
import { CardGrid } from '@/kernel/payments/checkout/card-grid';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { methodsInView, REGION_KEYS, type RegionKey } from './antom-grid';

interface CheckoutAntomSelectorProps {
  selected: AntomMethodType;
  onSelect: (type: AntomMethodType) => void;
  disabled?: boolean;
  noticeText?: string;
}

const VIOLET = '#8B5CF6';

/** The wallets, cards and banks that take a payment, each in its own currency. */
export function CheckoutAntomSelector({
  selected,
  onSelect,
  disabled = false,
  noticeText,
}: CheckoutAntomSelectorProps) {
  const texts = useTexts(CHECKOUT_TEXTS).antom;
  const [isExpanded, setIsExpanded] = useState(false);
  const [region, setRegion] = useState<RegionKey>('ALL');
  const methods = methodsInView(VISIBLE_ANTOM_CHANNELS, { selected, isExpanded, region });
  return (
    <View style={styles.selector}>
      <View style={styles.head}>
        <Heading style={styles.words}>
          <AppText style={styles.strong}>{texts.title}</AppText>
        </Heading>
        <AppText size="caption" tone="muted" style={styles.end}>
          {texts.subHint}
        </AppText>
      </View>
      {noticeText ? (
        <AppText size="caption" tone="muted">
          {noticeText}
        </AppText>
      ) : null}
      {isExpanded && (
        <View style={styles.regions}>
          {REGION_KEYS.map((key) => (
            <AppChip
              key={key}
              label={texts.regions[key]}
              selected={key === region}
              onPress={() => setRegion(key)}
            />
          ))}
        </View>
      )}
      <CardGrid columns={2} rowGap={space.sm}>
        {methods.map((method) => (
          <MethodCard
            key={method.type}
            method={method}
            isSelected={method.type === selected}
            disabled={disabled}
            onSelect={onSelect}
          />
        ))}
      </CardGrid>
      <Touchable
        label={isExpanded ? texts.collapse : texts.expandAll}
        expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        repeats
        style={styles.toggle}
      >
        <AppText selectable={false} size="caption" tone="accent" style={styles.strong}>
          {isExpanded ? texts.collapse : texts.expandAll}
        </AppText>
      </Touchable>
    </View>
  );
}

interface MethodCardProps {
  method: AntomChannel;
  isSelected: boolean;
  disabled: boolean;
  onSelect: (type: AntomMethodType) => void;
}

function MethodCard({ method, isSelected, disabled, onSelect }: MethodCardProps) {
  const { type, flag, currency } = method;
  const name = getAntomChannelName(method, useLocale());
  const isDark = useIsDark();
  return (
    <Touchable
      role="radio"
      label={`${name} (${currency})`}
      selected={isSelected}
      disabled={disabled}
      feedback={isSelected ? 'none' : 'light'}
      onPress={() => {
        if (!isSelected) onSelect(type);
      }}
      repeats
      style={[
        styles.card,
        cardLook(useColors(), isDark),
        isSelected && { borderColor: VIOLET, backgroundColor: colorAlpha(VIOLET, 0.14) },
      ]}
    >
      <AppText selectable={false}>{flag}</AppText>
      <AppText
        selectable={false}
        size="caption"
        numberOfLines={1}
        style={[styles.words, isSelected && styles.strong]}
      >
        {name}
      </AppText>
      <AppText
        selectable={false}
        tone="muted"
        style={[styles.currency, isSelected && { color: tagInk(VIOLET, isDark) }]}
      >
        {currency}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  selector: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flexShrink: 1 },
  end: { marginStart: 'auto' },
  strong: { fontWeight: '700' },
  regions: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  card: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.sm,
    borderRadius: radius.sm,
  },
  currency: { marginStart: 'auto', fontSize: 11, fontWeight: '600' },
  toggle: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
