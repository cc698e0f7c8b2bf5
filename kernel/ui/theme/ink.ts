import { tagInk } from '@/kernel/ui/feed/tag-ink';
import type { ColorSet } from './color-sets';
import type { AccentPair } from './theme-accents';

/** The fill under a white label where something is deleted, and of badges that count. */
export const DANGER_FILL = '#C8193C';

/** Accent-coloured words, on a faint tint of the accent too. One tone cannot be read on both light and dark. */
export function accentInk({ accent, accentSoft }: AccentPair, isDark: boolean): string {
  return isDark ? tagInk(accent, true) : accentSoft;
}

/** Words that say what went wrong. */
export function dangerInk({ danger }: ColorSet, isDark: boolean): string {
  return isDark ? danger : DANGER_FILL;
}
