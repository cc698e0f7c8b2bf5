import type { AppearanceMode, ThemeColorId } from '@/kernel/signals/pref-types';

export interface AccentPair {
  accent: string;
  accentSoft: string;
}

/** Each tone carries a white label; the settings draw the swatches in `accent`. */
export const THEME_ACCENTS: Record<ThemeColorId, AccentPair> = {
  violet: { accent: '#7C8CFF', accentSoft: '#5B6EE8' },
  cyan: { accent: '#0891B2', accentSoft: '#0E7490' },
  rose: { accent: '#F43F5E', accentSoft: '#E11D48' },
  amber: { accent: '#D97706', accentSoft: '#B45309' },
  emerald: { accent: '#059669', accentSoft: '#047857' },
  sky: { accent: '#0284C7', accentSoft: '#0369A1' },
};

export const THEME_COLOR_IDS = Object.keys(THEME_ACCENTS) as ThemeColorId[];
export const DEFAULT_THEME_COLOR: ThemeColorId = 'violet';
export const DEFAULT_APPEARANCE_MODE: AppearanceMode = 'auto';

export function isThemeColorId(value: unknown): value is ThemeColorId {
  return typeof value === 'string' && Object.hasOwn(THEME_ACCENTS, value);
}

export function parseThemeColor(value: unknown): ThemeColorId {
  return isThemeColorId(value) ? value : DEFAULT_THEME_COLOR;
}
