/*
 * Draws the top row of the checkout: two tabs, one for each mode, and a close button. It keeps no
 * state: the active tab comes in as a prop, and a press goes out through onTabChange, so the
 * highlight moves only when the parent hands back another tab. Disabling reaches the tabs alone.
 */
import { StyleSheet, View } from 'react-native';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { type OptionLook, OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { CheckoutMode } from './selection';

interface CheckoutHeaderProps {
  activeTab: CheckoutMode;
  onTabChange: (tab: CheckoutMode) => void;
  closeLabel: string;
  onClose: () => void;
  /** A payment runs. One may leave all the same. */
  disabled?: boolean;
}

/**
 * Keyed by mode, so a new mode does not compile until it has a colour here. These belong to the
 * tabs and are separate from checkoutAccent: the credits tab is #F59E0B, while the accent for
 * credits is #22D3EE.
 */
const TAB_COLORS: Readonly<Record<CheckoutMode, string>> = {
  power_credits: '#F59E0B',
  membership: '#8B5CF6',
};

export function CheckoutHeader({
  activeTab,
  onTabChange,
  closeLabel,
  onClose,
  disabled = false,
}: CheckoutHeaderProps) {
  const { shell } = useTexts();
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const { hold } = useTexts(CHECKOUT_TEXTS).plans;
  const { border, textMuted } = useColors();
  const isDark = useIsDark();
  // Names the tab list for screen readers and follows the active tab; it is not drawn as a
  // heading.
  const title = activeTab === 'membership' ? shell.vip : pay.tabPowerCredits;
  // What is read aloud for a tab. While disabled it also carries the reason, which the visible
  // label leaves out.
  const reading = (label: string) => (disabled ? `${label}, ${hold.settlingHold}` : label);
  // Later styles win in React Native, so the selected entry has to come last to replace the
  // neutral border colour. Its fill is the tab's own colour at 14% opacity. The ink goes through
  // tagInk with the theme, since one colour has to be read on light and dark grounds.
  const look = (selected: boolean, id: CheckoutMode): OptionLook => {
    const color = TAB_COLORS[id];
    return {
      tile: [
        styles.tab,
        { borderColor: border },
        selected && { borderColor: color, backgroundColor: colorAlpha(color, 0.14) },
      ],
      ink: selected ? tagInk(color, isDark) : textMuted,
      words: styles.word,
    };
  };
  return (
    <View style={styles.header}>
      <View {...a11yTabList(title)} style={styles.tabs}>
        <OptionTabs
          options={[
            {
              id: 'power_credits',
              icon: 'bolt',
              label: pay.tabPowerCredits,
              reading: reading(pay.tabPowerCredits),
            },
            {
              id: 'membership',
              icon: 'diamond',
              label: pay.tabMembership,
              reading: reading(pay.tabMembership),
            },
          ]}
          value={activeTab}
          onChange={onTabChange}
          disabled={disabled}
          look={look}
          mostGrowth={1.4}
        />
      </View>
      <AppCloseButton label={closeLabel} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  tabs: { flex: 1, flexDirection: 'row', gap: space.sm },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  word: { fontWeight: '700' },
});
