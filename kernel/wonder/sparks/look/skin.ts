import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import type { WonderMood } from './mood';
import { darkPalette, lightPalette, type MoodPalette } from './mood-palette';
import type { WonderPhase } from './phase';

/** The colours of a playful surface. */
export interface WonderSkin extends MoodPalette {
  base: string;
  glass: string;
  inset: string;
  float: string;
  line: string;
  lineSoft: string;
  lineLive: string;
  /** Words on a fill of `accent`. */
  onAccent: string;
  text: string;
  muted: string;
  faint: string;
  isDark: boolean;
}

const TEXT = '#F4F6FB';
const MUTED = '#9AA3B5';

/**
 * The colors for dark or light mode. In dark mode there is a background of its own, in light mode the app's is used.
 */
export function buildSkin(
  colors: ColorSet,
  mood: WonderMood,
  isDark: boolean,
  phase: WonderPhase,
): WonderSkin {
  return isDark ? darkSkin(mood, phase) : lightSkin(colors, mood);
}

function darkSkin(mood: WonderMood, phase: WonderPhase): WonderSkin {
  const { bg, surfaceMuted, ...accents } = darkPalette(mood, phase);
  return {
    ...accents,
    base: bg,
    glass: colorAlpha(surfaceMuted, 0.76),
    inset: colorAlpha(surfaceMuted, 0.92),
    float: colorAlpha(surfaceMuted, 0.86),
    line: colorAlpha('#FFFFFF', 0.08),
    lineSoft: colorAlpha('#FFFFFF', 0.05),
    lineLive: colorAlpha(accents.accent, 0.35),
    // White could not be read on these accents.
    onAccent: bg,
    text: TEXT,
    muted: MUTED,
    faint: colorAlpha(MUTED, 0.65),
    isDark: true,
  };
}

function lightSkin(colors: ColorSet, mood: WonderMood): WonderSkin {
  const accents = lightPalette(mood);
  return {
    ...accents,
    base: colors.bg,
    glass: colorAlpha(colors.surface, 0.96),
    inset: colorAlpha(colors.surfaceMuted, 0.85),
    float: colors.surface,
    line: colorAlpha(colors.text, 0.08),
    lineSoft: colorAlpha(colors.text, 0.05),
    lineLive: colorAlpha(accents.accent, 0.35),
    onAccent: '#FFFFFF',
    text: colors.text,
    muted: colors.textMuted,
    faint: colorAlpha(colors.textMuted, 0.65),
    isDark: false,
  };
}

/** The colour of one of many things side by side. */
export function wonderMark({ cool, accent }: MoodPalette, index: number): string {
  return cool[index % cool.length] ?? accent;
}
