import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { LineIcon } from '@/kernel/ui/icons/line-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface KernelTabItemProps {
  label: string;
  icon: AppIconName;
  focused: boolean;
  /** Underlines the focused tab. */
  indicator: boolean;
  darkSurface: boolean;
  onPress: () => void;
  iconColor?: string;
}

export function KernelTabItem({
  label,
  icon,
  focused,
  indicator,
  darkSurface,
  onPress,
  iconColor,
}: KernelTabItemProps) {
  const colors = useColors();
  const accent = accentInk(colors, useIsDark() || darkSurface);
  const { text, muted } = darkSurface
    ? { text: '#F8FAFC', muted: '#94A3B8' }
    : { text: colors.text, muted: colors.textMuted };

  return (
    <Touchable
      role="tab"
      label={label}
      selected={focused}
      onPress={onPress}
      repeats
      style={[styles.item, !indicator && styles.low]}
      pressedStyle={styles.pressed}
    >
      <View style={styles.icon}>
        {focused ? (
          <AppIcon name={icon} size={20} color={iconColor ?? accent} />
        ) : (
          // AppIcon has no house in outline, and a solid one would outshine the focused tab.
          <LineIcon name={icon} size={20} color={iconColor ?? muted} />
        )}
      </View>
      <AppText
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.label, { color: focused ? text : muted }]}
      >
        {label}
      </AppText>
      {indicator && (
        // There for every tab, or the bar would be lower on a screen that belongs to none.
        <View
          style={[
            styles.indicator,
            focused && {
              backgroundColor: accent,
              boxShadow: `0px 0px 6px ${colorAlpha(accent, 0.9)}`,
            },
          ]}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    alignItems: 'center',
    gap: 3,
    paddingVertical: space.xs,
  },
  // Beside a flat orb, which is higher than the icons, the labels share its caption's line.
  low: { justifyContent: 'flex-end' },
  icon: { height: 22, alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: '100%', fontSize: 11, fontWeight: '700', userSelect: 'none' },
  indicator: { width: 14, height: 3, borderRadius: 2 },
  pressed: { opacity: 0.82 },
});
