/*
 * Shows the official presets as a wrapping grid of cards and hands the pressed one to the caller.
 * The presets hold only text keys and a step count, so the words are looked up at render time and
 * follow the user's language. Nothing is kept here about which preset was chosen.
 */
import { StyleSheet, View } from 'react-native';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { LabCardTitle } from './lab-card-title';
import { OFFICIAL_PLAYBOOK_PRESETS, type OfficialPreset } from './lab-presets';

/**
 * The caller gets the whole preset, not just its id, so it needs no second lookup.
 */
export function PresetGrid({ onSelect }: { onSelect: (preset: OfficialPreset) => void }) {
  const texts = useTexts(LAB_TEXTS).steps;
  // This text is a function: it takes the number and returns it with its word.
  const { stepsCount } = useTexts(LAB_TEXTS).trace;
  const { accent } = useColors();
  // One tint serves all cards, so it is made once, outside the loop.
  const tint = { backgroundColor: colorAlpha(accent, 0.08) };
  return (
    <View style={styles.column}>
      <LabCardTitle icon="bulb" title={texts.presetsTitle} />
      <View style={styles.grid}>
        {OFFICIAL_PLAYBOOK_PRESETS.map((preset) => (
          <Touchable
            key={preset.id}
            label={texts[preset.titleKey]}
            worded
            onPress={() => onSelect(preset)}
            style={[styles.preset, tint]}
          >
            <View style={styles.head}>
              <AppIcon name="code" size={12} />
              <AppText size="caption" numberOfLines={2} selectable={false} style={styles.title}>
                {texts[preset.titleKey]}
              </AppText>
            </View>
            <AppText tone="muted" selectable={false} style={styles.tag}>
              {/* The fixed space keeps the number and its word on one line. */}
              {`${texts[preset.tagKey]} · ${stepsCount(preset.stepCount).replace(' ', '\u00A0')}`}
            </AppText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Two cards at 47 percent take 94, which leaves 6 for the gap; a third no longer fits and wraps.
 * As cards may grow, a last one without a neighbour fills its row.
 */
const styles = StyleSheet.create({
  column: { gap: space.md },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  // Two stand side by side.
  preset: {
    flexBasis: '47%',
    flexGrow: 1,
    gap: space.xs,
    padding: space.md,
    borderRadius: radius.sm,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontWeight: '700' },
  tag: { fontSize: 11 },
});
