import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { type AccentTones, accentTones } from './accent-tones';
import type { AssistantTheme } from './theme-tokens';

type Styles<T> = { [K in keyof T]: ViewStyle | TextStyle };

/**
 * Styles in the look of the host. They are made once for each theme: a long conversation would otherwise make and
 * compare them anew for every bubble.
 */
export function assistantStyles<T extends Styles<T>>(
  make: (theme: AssistantTheme, accent: AccentTones) => T,
): (theme: AssistantTheme) => T {
  const made = new WeakMap<AssistantTheme, T>();
  return (theme) => {
    const known = made.get(theme);
    if (known) return known;
    const styles = StyleSheet.create(make(theme, accentTones(theme.colors))) as T;
    made.set(theme, styles);
    return styles;
  };
}
