import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import type { AppearanceMode } from '@/kernel/signals/pref-types';
import { type ColorSet, resolveColors, resolveIsDark } from './color-sets';
import { DEFAULT_THEME_COLOR } from './theme-accents';

interface Theme {
  colors: ColorSet;
  isDark: boolean;
}

const ThemeContext = createContext<Theme>({
  colors: resolveColors(true, DEFAULT_THEME_COLOR),
  isDark: true,
});

interface ThemeBridgeProps {
  appearanceMode: AppearanceMode;
  themeColor: string;
  children: ReactNode;
}

/** Bridges nest: a screen may hold its own look inside the app's. */
export function ThemeBridge({ appearanceMode, themeColor, children }: ThemeBridgeProps) {
  const isDark = resolveIsDark(appearanceMode, useColorScheme());
  // By hand: every themed view redraws when this value changes, and a skipped compilation would make it new each time.
  const theme = useMemo(
    () => ({ colors: resolveColors(isDark, themeColor), isDark }),
    [isDark, themeColor],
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

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'visible' },
});
