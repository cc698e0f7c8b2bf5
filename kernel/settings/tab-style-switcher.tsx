import {
  useSetTabBarStyle,
  useSetTabOrbGlyph,
  useTabBarStyle,
  useTabOrbGlyph,
} from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { labelForStyle, TAB_BAR_STYLES } from '@/kernel/nav/tab-bar-style';
import { labelForOrbGlyph, TAB_ORB_GLYPHS } from '@/kernel/nav/tab-orb-glyph';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { ChoicePills } from './choice-pills';

export function TabStyleSwitcher() {
  const copy = useTexts();
  const { tabStyleLabel, orbGlyphLabel } = copy.shell;
  return (
    <>
      <AppSection title={tabStyleLabel}>
        <ChoicePills
          label={tabStyleLabel}
          options={TAB_BAR_STYLES.map((id) => ({ id, label: labelForStyle(id, copy) }))}
          value={useTabBarStyle()}
          onChange={useSetTabBarStyle()}
        />
      </AppSection>
      <AppSection title={orbGlyphLabel}>
        <ChoicePills
          label={orbGlyphLabel}
          options={TAB_ORB_GLYPHS.map((id) => ({ id, label: labelForOrbGlyph(id, copy) }))}
          value={useTabOrbGlyph()}
          onChange={useSetTabOrbGlyph()}
        />
      </AppSection>
    </>
  );
}
