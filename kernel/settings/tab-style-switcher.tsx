import { StyleSheet, View } from 'react-native';
import {
  useSetTabBarStyle,
  useSetTabOrbGlyph,
  useTabBarStyle,
  useTabOrbGlyph,
} from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { labelForStyle, TAB_BAR_STYLES } from '@/kernel/nav/tab-bar-style';
import { labelForOrbGlyph, TAB_ORB_GLYPHS } from '@/kernel/nav/tab-orb-glyph';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { space } from '@/kernel/ui/theme/tokens';

export function TabStyleSwitcher() {
  const copy = useTexts();
  const { tabStyleLabel, orbGlyphLabel } = copy.shell;
  return (
    <View style={styles.fields}>
      <AppField label={tabStyleLabel}>
        <AppFilterRail
          label={tabStyleLabel}
          options={TAB_BAR_STYLES.map((id) => ({ id, label: labelForStyle(id, copy) }))}
          value={useTabBarStyle()}
          onChange={useSetTabBarStyle()}
        />
      </AppField>
      <AppField label={orbGlyphLabel}>
        <AppFilterRail
          label={orbGlyphLabel}
          options={TAB_ORB_GLYPHS.map((id) => ({ id, label: labelForOrbGlyph(id, copy) }))}
          value={useTabOrbGlyph()}
          onChange={useSetTabOrbGlyph()}
        />
      </AppField>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.md } });
