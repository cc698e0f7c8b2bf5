/*
 * Lets the maker of an app set its yearly price in credits and shows what follows from it. The
 * price is held by the parent: a press on a chip or a change in the field goes up through
 * onChangePriceCredits, and the new price comes back down to mark the chip, fill the field and
 * fill in the texts. Zero stands for a free app and switches the subtitle and both closing lines
 * to other texts.
 */
import { StyleSheet, View } from 'react-native';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { creditsToUsd } from '@/kernel/wallet/economy/conversions';
import {
  APP_ANNUAL_PRICE_REVIEW_THRESHOLD_CREDITS as REVIEWED_ABOVE,
  CREATOR_SHARE_ANNUAL_FEE as SHARE,
} from '@/kernel/wallet/economy/hosting-plans';
import { ANNUAL_PRICES, makersShare, readPrice } from './price-input';

interface DevPricingTierSelectorProps {
  priceCredits: number;
  onChangePriceCredits: (credits: number) => void;
  /** Shows what one's apps have brought in so far. */
  onOpenEarnings: () => void;
}

const AMBER = '#F59E0B';
/**
 * Just enough for the highest price that readPrice gives back, 10000. A larger number of five
 * digits still fits the field: 99999 comes back as 10000.
 */
const MOST_DIGITS = 5;

/** What others pay for a year of the new app, and what its maker gets of it. */
export function DevPricingTierSelector({
  priceCredits: price,
  onChangePriceCredits,
  onOpenEarnings,
}: DevPricingTierSelectorProps) {
  const texts = useTexts(CREATOR_EARNINGS_TEXTS);
  const pricing = useTexts(DEVELOPER_TEXTS).pricing;
  // One ink for the shield and the words of the line about a review, chosen with the theme in
  // mind.
  const amber = tagInk(AMBER, useIsDark());
  // Rounded down to whole credits by makersShare, so the maker is never promised a fraction. Both
  // lines at the end take it, and only while the price is above zero.
  const pts = groupCount(makersShare(price, SHARE));
  // The two decimals are fixed, so one and a half dollars reads (~$1.50). At a price of zero it is
  // worked out but not shown.
  const inDollars = `(~$${creditsToUsd(price).toFixed(2)})`;
  // Chips and field show the same number. A press on 500 also writes 500 into the field, while a
  // typed 300 leaves each chip unmarked. An emptied field is read as 0, which marks the free chip
  // and brings the placeholder back; for the same reason a typed 0 does not stay in the field. The
  // line about a review comes only above the threshold, not at it.
  return (
    <AppSection
      flush
      title={texts.pricingTitle}
      moreLabel={texts.devEarningsBtn}
      onMore={onOpenEarnings}
      subtitle={
        price === 0
          ? texts.freeForEveryone
          : `${groupCount(price)} ${texts.ptsPerYear} ${inDollars}`
      }
    >
      <View style={styles.prices}>
        {ANNUAL_PRICES.map((credits) => (
          <PriceChip
            key={credits}
            label={credits === 0 ? texts.freeTierLabel : groupCount(credits)}
            unit={credits === 0 ? '' : texts.ptsPerYear}
            isSelected={credits === price}
            onPress={() => onChangePriceCredits(credits)}
          />
        ))}
      </View>
      <View style={styles.custom}>
        <AppText size="caption" tone="muted">
          {texts.customCredits}
        </AppText>
        <AppInput
          label={texts.customCredits}
          keyboardType="number-pad"
          maxLength={MOST_DIGITS}
          placeholder="100~1000"
          value={price > 0 ? String(price) : ''}
          onChangeText={(text) => onChangePriceCredits(readPrice(text))}
          style={styles.field}
        />
        <AppText size="caption" tone="muted">
          {texts.ptsPerYear}
        </AppText>
      </View>
      {price > REVIEWED_ABOVE && (
        <View style={styles.line}>
          <AppIcon name="shield" size={13} color={amber} />
          <AppText size="caption" style={[styles.words, { color: amber }]}>
            {texts.reviewAlert}
          </AppText>
        </View>
      )}
      <AppText size="caption" style={styles.strong}>
        {price > 0 ? interpolate(pricing.estimateShare, { pts }) : texts.revenueModel}
      </AppText>
      <AppText size="caption" tone="muted" style={styles.rules}>
        {price > 0 ? interpolate(pricing.activeShareRules, { pts }) : texts.rewardNoteDesc}
      </AppText>
    </AppSection>
  );
}

interface PriceChipProps {
  label: string;
  /** Only read out: all of them have the same. */
  unit: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Holds no state: whether it is marked follows from the price above, so two chips cannot be marked
 * at once as long as the offered prices differ.
 */
function PriceChip({ label, unit, isSelected, onPress }: PriceChipProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const { accent, textMuted, surfaceMuted } = colors;
  // The free chip has an empty unit, and trim takes away the space that would be left after its
  // label. A marked chip differs in fill, border and ink; the border keeps its width, so that
  // marking one does not shift the others.
  return (
    <Touchable
      role="radio"
      label={`${label} ${unit}`.trim()}
      selected={isSelected}
      onPress={onPress}
      repeats
      style={[
        styles.chip,
        {
          backgroundColor: isSelected ? colorAlpha(accent, 0.16) : colorAlpha(surfaceMuted, 0.85),
          borderColor: colorAlpha(isSelected ? accent : textMuted, isSelected ? 0.75 : 0.2),
        },
      ]}
    >
      <AppText
        selectable={false}
        size="caption"
        style={[styles.strong, { color: isSelected ? accentInk(colors, isDark) : textMuted }]}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * Chips grow to fill their row and wrap onto the next. The minWidth of zero lets the field shrink
 * between the two texts beside it.
 */
const styles = StyleSheet.create({
  prices: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  chip: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  custom: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  field: { flex: 1, minWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1 },
  strong: { fontWeight: '700' },
  rules: { lineHeight: 18 },
});
