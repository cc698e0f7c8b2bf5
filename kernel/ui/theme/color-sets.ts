/*
 * Builds a theme's colours from two separate choices: a dark or light base, and an accent pair
 * looked up by theme colour. The bases leave both accents out and the pair fills them in.
 */
import type { AppearanceMode } from '@/kernel/signals/pref-types';
import { parseThemeColor, THEME_ACCENTS } from './theme-accents';

export interface ColorSet {
  bg: string;
  surface: string;
  surfaceMuted: string;
  text: string;
  textMuted: string;
  border: string;
  danger: string;
  accent: string;
  accentSoft: string;
}

type BaseSet = Omit<ColorSet, 'accent' | 'accentSoft'>;

const DARK: BaseSet = {
  bg: '#0B0C10',
  surface: '#14161C',
  surfaceMuted: '#1B1E27',
  text: '#F4F6FB',
  textMuted: '#9AA3B5',
  border: 'rgba(255,255,255,0.08)',
  danger: '#F07178',
};

const LIGHT: BaseSet = {
  bg: '#F4F6FB',
  surface: '#FFFFFF',
  surfaceMuted: '#EEF1F7',
  text: '#12141A',
  textMuted: '#5C6578',
  border: 'rgba(15,18,28,0.08)',
  danger: '#E11D48',
};

/** The fixed dark palette, for what never follows the theme. */
export const colors: ColorSet = { ...DARK, accent: '#7C8CFF', accentSoft: '#5B6EE8' };

export function resolveIsDark(mode: AppearanceMode, systemScheme?: string | null): boolean {
  if (mode === 'light') return false;
  // Under 'auto' only a system that reports 'light' is light; null counts as dark.
  return mode === 'dark' || systemScheme !== 'light';
}

export function resolveColors(isDark: boolean, themeColor: unknown): ColorSet {
  // Each call makes a new object, and themedStyles caches by object, so callers must hold on to
  // it.
  return { ...(isDark ? DARK : LIGHT), ...THEME_ACCENTS[parseThemeColor(themeColor)] };
}
