/*
 * Draws two choices one above the other, the style of the tab bar and the glyph of its orb. It
 * keeps no state: each `LookChoice` gets its value and its setter from kernel hooks, so a pick
 * comes back through the preference. A glyph's id is also its icon name.
 */
import {
  useSetTabBarStyle,
  useSetTabOrbGlyph,
  useTabBarStyle,
  useTabOrbGlyph,
} from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { labelForStyle, TAB_BAR_STYLES } from '@/kernel/nav/tab-bar-style';
import { labelForOrbGlyph, TAB_ORB_GLYPHS } from '@/kernel/nav/tab-orb-glyph';
import { LookChoice } from './appearance/look-choice';

/** How the tab bar looks. */
export function TabStyleSwitcher() {
  const copy = useTexts();
  return (
    <>
      <LookChoice
        title={copy.shell.tabStyleLabel}
        options={TAB_BAR_STYLES.map((id) => ({ id, label: labelForStyle(id, copy) }))}
        value={useTabBarStyle()}
        onChange={useSetTabBarStyle()}
      />
      <LookChoice
        title={copy.shell.orbGlyphLabel}
        options={TAB_ORB_GLYPHS.map((id) => ({ id, label: labelForOrbGlyph(id, copy), icon: id }))}
        value={useTabOrbGlyph()}
        onChange={useSetTabOrbGlyph()}
      />
    </>
  );
}
