import { StyleSheet, View } from 'react-native';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { PayChannel } from '@/kernel/payments/pay-run/pay-order';
import { useGooglePlayCapability } from '@/kernel/payments/store/play-availability';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { type Option, type OptionLook, OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showBillingNotes } from './billing-notes';

interface CheckoutChannelSwitchProps {
  activeChannel: PayChannel;
  /** The colour of what is chosen. */
  rim: string;
  onSelectChannel: (channel: PayChannel) => void;
}

/** Through whom one pays. It may change while a payment runs: what was begun stays with its own cashier. */
export function CheckoutChannelSwitch({
  activeChannel,
  rim,
  onSelectChannel,
}: CheckoutChannelSwitchProps) {
  const { channels, antom } = useTexts(CHECKOUT_TEXTS);
  const { googlePlayAvailable } = useGooglePlayCapability();
  const { border, textMuted } = useColors();
  const isDark = useIsDark();
  const options: Option<PayChannel>[] = [
    { id: 'stripe', label: channels.stripeGlobal },
    { id: 'antom', label: channels.antomGlobal },
  ];
  if (googlePlayAvailable && !IS_HARMONY) {
    options.unshift({ id: 'store', label: channels.googlePlay });
  }
  const look = (selected: boolean): OptionLook => ({
    tile: [
      styles.option,
      { borderColor: border },
      selected && { borderColor: colorAlpha(rim, 0.6), backgroundColor: colorAlpha(rim, 0.15) },
    ],
    ink: selected ? tagInk(rim, isDark) : textMuted,
    words: selected ? styles.chosen : styles.word,
  });
  return (
    <View style={styles.row}>
      <View {...a11yTabList(antom.title)} style={styles.options}>
        <OptionTabs
          options={options}
          value={activeChannel}
          onChange={onSelectChannel}
          look={look}
          oneLine
          mostGrowth={1.4}
          repeats
        />
      </View>
      <AppIconButton
        name="shield"
        accessibilityLabel={channels.billingLabel}
        onPress={() => showBillingNotes(activeChannel)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  options: { flex: 1, flexDirection: 'row', gap: space.sm },
  option: {
    flex: 1,
    minWidth: 0,
    minHeight: 36,
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
  word: { fontWeight: '600' },
  chosen: { fontWeight: '800' },
});
