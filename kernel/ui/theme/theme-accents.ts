import type { AppearanceMode, ThemeColorId } from '@/kernel/signals/pref-types';

export interface AccentPair {
  accent: string;
  accentSoft: string;
}

/**
 * `accent` draws icons, lines and bars in both modes, and words on dark. `accentSoft` is the fill under a white
 * label, and the colour of words on light (`accentInk`).
 */
export const THEME_ACCENTS: Record<ThemeColorId, AccentPair> = {
  violet: { accent: '#9090FF', accentSoft: '#5148DA' },
  cyan: { accent: '#0AA9B8', accentSoft: '#0A697B' },
  rose: { accent: '#FF6080', accentSoft: '#BC1242' },
  amber: { accent: '#E68009', accentSoft: '#A04500' },
  emerald: { accent: '#08B06C', accentSoft: '#046E4C' },
  sky: { accent: '#229FFB', accentSoft: '#0A5FB7' },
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
