/*
 * Holds the glyphs of the tab orb with their icon, colour and label. The lookups take any string
 * and treat an unknown one like "explore", while the check and the cycle work from the list.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { TabOrbGlyph } from '@/kernel/signals/pref-types';

export const TAB_ORB_GLYPHS: readonly TabOrbGlyph[] = ['spark', 'wand', 'explore'];
export const DEFAULT_TAB_ORB_GLYPH: TabOrbGlyph = 'spark';
/** The orb while its menu is open, where the theme has no colour for danger. */
export const ORB_OPEN_COLOR = '#FF3B69';

export function isTabOrbGlyph(value: unknown): value is TabOrbGlyph {
  return TAB_ORB_GLYPHS.some((glyph) => glyph === value);
}

export function iconForOrbGlyph(glyph: string): TabOrbGlyph {
  return isTabOrbGlyph(glyph) ? glyph : 'explore';
}

export function colorForOrbGlyph(glyph: string, accent?: string): string {
  if (glyph === 'wand') return '#A855F7';
  if (glyph === 'spark') return '#FF3B69';
  // An empty accent counts as none, hence `||` and not `??`.
  return accent || '#38BDF8';
}

export function cycleTabOrbGlyph(glyph: TabOrbGlyph): TabOrbGlyph {
  // "explore" is at 2, and slot 3 is empty, so "spark" follows.
  return TAB_ORB_GLYPHS[TAB_ORB_GLYPHS.indexOf(glyph) + 1] ?? 'spark';
}

export function labelForOrbGlyph(glyph: string, { shell }: CopyTree): string {
  if (glyph === 'spark') return shell.orbGlyphSpark;
  // "explore" goes by the compass label.
  return glyph === 'wand' ? shell.orbGlyphWand : shell.orbGlyphCompass;
}
