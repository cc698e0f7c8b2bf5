/*
 * Lets the user choose a membership tier and pay for it with earned credits. The choice and the
 * available amount belong to the parent: a press on a `TierOption` only reports through
 * `onOption`, and the new `option` comes back as a prop. `TierExchange` works out from both
 * whether the button offers the exchange, names what is missing or is held back. The press goes to
 * `handleExchangeVip`, which sends the exchange and shows its result as a toast.
 */
import { StyleSheet, View } from 'react-native';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useIsSpending } from '@/kernel/wallet/use-is-spending';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { EXCHANGE_KEY, isStepDown } from './exchange-earnings';
import { VIP_EXCHANGE_TIERS, type VipExchangeTier } from './exchange-tiers';
import { handleExchangeVip } from './handle-exchange';

interface TierExchangeProps {
  available: number;
  option: VipExchangeTier;
  onOption: (option: VipExchangeTier) => void;
  /**
   * Called only when the outcome is "exchanged", not when it is "short", "lower" or a failure.
   */
  onExchangeSuccess?: () => void;
}

/** A month of membership for what was earned. */
export function TierExchange({
  available,
  option,
  onOption,
  onExchangeSuccess,
}: TierExchangeProps) {
  const texts = useTexts(CREATOR_EARNINGS_TEXTS);
  // `exchangeEarnings` spends under this same key, which names no tier, so choosing another option
  // during an exchange does not free the button.
  const isExchanging = useIsSpending(EXCHANGE_KEY);
  const { membershipTier } = useWalletBalance();
  // The same tier is not lower, so a "pro" member can take "pro" again. `exchangeEarnings` repeats
  // this test after a fresh read, because the membership known here may be old by then.
  const isLower = isStepDown(option, membershipTier);
  // Zero or less means there is enough. With 1200 available, "plus" gives 990 - 1200 = -210 and
  // can be had, while "pro" gives 2990 - 1200 = 1790, which the disabled button names.
  const missing = option.cost - available;
  const offer =
    missing > 0
      ? interpolate(texts.insufficientBtn, { diff: missing })
      : interpolate(texts.exchangeActionBtn, { cost: groupCount(option.cost) });
  return (
    <AppSection flush title={texts.exchangeVip} subtitle={texts.vipSubdesc}>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {VIP_EXCHANGE_TIERS.map((tier) => (
          <TierOption
            key={tier.tier}
            option={tier}
            selected={tier.tier === option.tier}
            onPress={() => onOption(tier)}
          />
        ))}
      </View>
      <AppButton
        label={isExchanging ? texts.exchanging : offer}
        busy={isExchanging}
        disabled={missing > 0 || isLower}
        onPress={() => void handleExchangeVip(option, onExchangeSuccess)}
      />
      {isLower && (
        <AppText size="caption" tone="muted" style={styles.centred}>
          {interpolate(texts.stepDown, { held: membershipTier.toUpperCase(), name: option.name })}
        </AppText>
      )}
    </AppSection>
  );
}

interface TierOptionProps {
  option: VipExchangeTier;
  selected: boolean;
  onPress: () => void;
}

function TierOption({ option, selected, onPress }: TierOptionProps) {
  const { pts } = useTexts(CREATOR_EARNINGS_TEXTS);
  const colors = useColors();
  const isDark = useIsDark();
  const accent = accentInk(colors, isDark);
  // Laid on last in the style list, so that its border colour and fill win over those of the card.
  // The border is 1 wide in either state, so choosing moves nothing.
  const chosen = { borderColor: accent, backgroundColor: colorAlpha(accent, 0.12) };
  const price = `${groupCount(option.cost)} ${pts}`;
  const usd = `~$${option.usd}`;
  return (
    <Touchable
      role="radio"
      label={[option.name, price, usd].join(', ')}
      worded
      selected={selected}
      onPress={onPress}
      style={[styles.option, cardLook(colors, isDark), styles.framed, selected && chosen]}
    >
      <AppText selectable={false} style={selected && [styles.chosen, { color: accent }]}>
        {option.name}
      </AppText>
      <AppText size="caption" selectable={false} style={styles.centred}>
        {price}
      </AppText>
      <AppText size="caption" tone="muted" selectable={false}>
        {usd}
      </AppText>
    </Touchable>
  );
}

/**
 * `flex: 1` with `minWidth: 0` gives the options equal widths, however long their texts are.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: space.sm },
  option: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: 2,
    padding: space.sm,
    borderRadius: radius.md,
  },
  framed: { borderWidth: 1 },
  chosen: { fontWeight: '800' },
  centred: { textAlign: 'center' },
});
