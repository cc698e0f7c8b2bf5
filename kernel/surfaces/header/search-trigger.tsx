import { Pressable, StyleSheet } from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { hapticLight } from '@/kernel/platform/haptics';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/** The way into the search from the header of a screen. */
export function SearchTrigger() {
  const { title } = useCopy().search;
  const accent = accentInk(useColors(), useIsDark());

  function press() {
    hapticLight();
    openSearch();
  }

  return (
    <Pressable
      {...a11yButton(title)}
      onPress={press}
      hitSlop={space.sm}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <AppIcon name="search" weight="line" size={18} color={accent} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 32, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
});
