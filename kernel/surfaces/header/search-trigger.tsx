/*
 * Shows a pressable search icon that calls openSearch with no arguments. The label comes from the
 * current texts and the icon colour from the theme, both read through hooks, so the button holds
 * no state of its own.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

/** The way into the search from the header of a screen. */
export function SearchTrigger() {
  const { title } = useTexts().search;
  const accent = accentInk(useColors(), useIsDark());

  return (
    <Touchable
      label={title}
      onPress={() => openSearch()}
      style={styles.button}
      pressedStyle={styles.pressed}
    >
      <AppIcon name="search" weight="line" size={18} color={accent} />
    </Touchable>
  );
}

/**
 * The box is at least 32 by 32 around an icon of 18, so the area to press is larger than the
 * drawing.
 */
const styles = StyleSheet.create({
  button: { minWidth: 32, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
});
