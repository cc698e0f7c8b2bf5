// biome-ignore lint/style/noRestrictedImports: all themed views redraw when the theme is a new object.
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { StyleSheet, useColorScheme, useWindowDimensions, View } from 'react-native';
import type { AppearanceMode } from '@/kernel/signals/pref-types';
import { type ColorSet, resolveColors, resolveIsDark } from './color-sets';
import { type AccentPair, DEFAULT_THEME_COLOR } from './theme-accents';

interface Theme {
  colors: ColorSet;
  isDark: boolean;
  isLarge: boolean;
}

/** The phone's text size from which there is often no room for two things side by side. */
const LARGE_TEXT = 1.3;

const ThemeContext = createContext<Theme>({
  colors: resolveColors(true, DEFAULT_THEME_COLOR),
  isDark: true,
  isLarge: false,
});

interface ThemeBridgeProps {
  appearanceMode: AppearanceMode;
  themeColor: string;
  /** In place of the theme's, for a screen with colours of its own. */
  accents?: AccentPair;
  children: ReactNode;
}

/** Bridges nest: a screen may hold its own look inside the app's. */
export function ThemeBridge({ appearanceMode, themeColor, accents, children }: ThemeBridgeProps) {
  const isDark = resolveIsDark(appearanceMode, useColorScheme());
  const isLarge = useWindowDimensions().fontScale >= LARGE_TEXT;
  const { accent, accentSoft } = { ...resolveColors(isDark, themeColor), ...accents };
  // By hand: every themed view redraws when this value changes, and the compiler would make it new each time.
  const theme = useMemo(
    () => ({
      colors: { ...resolveColors(isDark, themeColor), accent, accentSoft },
      isDark,
      isLarge,
    }),
    [isDark, isLarge, themeColor, accent, accentSoft],
  );
  return (
    <ThemeContext.Provider value={theme}>
      <View style={[styles.fill, { backgroundColor: theme.colors.bg }]}>{children}</View>
    </ThemeContext.Provider>
  );
}

export function useColors(): ColorSet {
  return useContext(ThemeContext).colors;
}

export function useIsDark(): boolean {
  return useContext(ThemeContext).isDark;
}

/** Whether the phone shows its texts so large that things go below each other. */
export function useLargeText(): boolean {
  return useContext(ThemeContext).isLarge;
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'visible' },
});
