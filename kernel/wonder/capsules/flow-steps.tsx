/*
 * Draws named steps as a wrapping row of pips joined by short links, and hands a screen reader the
 * whole row as one progress value. The position comes in through activeIndex and no state is kept
 * here, so the caller moves the row on. An item's text is also its React key, so the items must
 * differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface SparkFlowStepsProps {
  items: readonly string[];
  /** From 0. */
  activeIndex: number;
}

/** How far one has come. */
export function SparkFlowSteps({ items, activeIndex }: SparkFlowStepsProps) {
  const { accent, line, muted, isDark } = useWonderSkin();
  const ink = tagInk(accent, isDark);
  // At least 1, so that an empty list still gives the clamp below a valid range, 1 to 1.
  const max = Math.max(1, items.length);
  // An index outside the list, such as -1, gives an empty label.
  const label = items[activeIndex] ?? '';
  // Counts from 1: with three items and activeIndex 1, the value is 2 and the text starts with
  // "2/3".
  const reading = {
    min: 1,
    max,
    label,
    valueText: `${activeIndex + 1}/${items.length} · ${label}`,
  };
  return (
    <View
      accessible
      {...a11yProgress(Math.min(max, Math.max(1, activeIndex + 1)), reading)}
      style={styles.steps}
    >
      {items.map((item, index) => {
        // The current step counts too: at activeIndex 1, steps 0 and 1 are filled and the link
        // into step 1 is tinted, while step 2 stays an outline.
        const isPast = index <= activeIndex;
        const color = isPast ? ink : muted;
        return (
          <View key={item} style={styles.step}>
            {index > 0 && (
              <View
                style={[styles.link, { backgroundColor: isPast ? colorAlpha(accent, 0.5) : line }]}
              />
            )}
            <View
              style={[
                styles.pip,
                index === activeIndex && styles.now,
                { borderColor: color, backgroundColor: isPast ? ink : 'transparent' },
              ]}
            />
            <AppText
              numberOfLines={1}
              style={[styles.label, index === activeIndex && styles.nowLabel, { color }]}
            >
              {item}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { width: 16, height: 1 },
  pip: { width: 8, height: 8, borderWidth: 1, borderRadius: 4 },
  now: { width: 18 },
  label: { fontSize: 12, fontWeight: '600' },
  nowLabel: { fontWeight: '800' },
});
