import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ColorSet } from './color-sets';

type Styles<T> = { [K in keyof T]: ViewStyle | TextStyle };

/**
 * Styles in the colours of the theme, for what stands in rows: they are made once for each theme, where a style
 * written while drawing is compared and set anew for every view.
 */
export function themedStyles<T extends Styles<T>>(
  make: (colors: ColorSet, isDark: boolean) => T,
): (colors: ColorSet, isDark: boolean) => T {
  const made = new WeakMap<ColorSet, T>();
  return (colors, isDark) => {
    const known = made.get(colors);
    if (known) return known;
    const styles = StyleSheet.create(make(colors, isDark)) as T;
    made.set(colors, styles);
    return styles;
  };
}
