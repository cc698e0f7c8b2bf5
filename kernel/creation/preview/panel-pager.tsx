/*
 * Shows one panel's text under a step pill, with a row of dots and two buttons to move through the
 * list. The position is stored together with the list it belongs to, so a change of list is
 * noticed while rendering. Dots and buttons all move through `goTo`, and the pill, the text, the
 * marked dot and the disabled buttons are derived from the one resulting index.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CreationPanel } from '@/kernel/bff/creation/creation-job';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { PanelNavButton } from './panel-nav-button';

interface CreatePanelPagerProps {
  /**
   * Compared by identity. A new array with the same panels counts as another list and sends the
   * reader back to the start, so the owner should keep the array stable.
   */
  panels: readonly CreationPanel[];
  /** What the server announced, which may be more than has come along. */
  panelCount?: number;
}

/** A comic, one panel at a time. Another list starts at its first panel. */
export function CreatePanelPager({ panels, panelCount = 0 }: CreatePanelPagerProps) {
  const { job } = useTexts(CREATION_TEXTS);
  const { accent, border, textMuted } = useColors();
  const [place, setPlace] = useState({ panels, at: 0 });
  // Set during rendering rather than in an effect: React renders again at once, before the old
  // position is painted for the new list. The condition is false in that second pass, so it
  // doesn't loop.
  if (place.panels !== panels) setPlace({ panels, at: 0 });

  const last = panels.length - 1;
  // Keeps this pass in range as well: a stored 5 with three panels gives 2. For an empty list
  // `last` is -1, so `panel` is undefined and nothing is drawn.
  const at = Math.min(place.at, last);
  const panel = panels[at];
  if (!panel) return null;

  // With 6 announced and 4 there, the pill counts up to 6, while the dots and the next button end
  // at the fourth.
  const total = panelCount > 0 ? panelCount : panels.length;
  // Uses the panel's own `index` as it comes, not its position in the list.
  const stepOf = ({ index }: CreationPanel) => interpolate(job.panelStep, { index, total });
  // Clamped at both ends: with four panels, -1 becomes 0 and 4 becomes 3.
  const goTo = (next: number) => setPlace({ panels, at: Math.min(Math.max(next, 0), last) });

  // The scene stands in for a missing caption and gets its own block only beside one. `hitSlop`
  // makes each dot of 8 by 8 pressable over 16 by 44.
  return (
    <View style={[styles.box, { borderColor: border }]}>
      <View style={styles.head}>
        <AppText style={styles.title}>{job.panelsTitle}</AppText>
        <View style={[styles.pill, { backgroundColor: colorAlpha(accent, 0.14) }]}>
          <AppText size="caption" tone="accent" style={styles.step}>
            {stepOf(panel)}
          </AppText>
        </View>
      </View>
      <AppText selectable>{panel.caption ?? panel.scene ?? ''}</AppText>
      {panel.caption && panel.scene && (
        <View style={styles.scene}>
          <AppText size="caption" tone="muted" style={styles.bold}>
            {job.panelScene}
          </AppText>
          <AppText size="caption" tone="muted" selectable>
            {panel.scene}
          </AppText>
        </View>
      )}
      <View style={styles.dots}>
        {panels.map((one, position) => (
          <Touchable
            key={one.index}
            label={stepOf(one)}
            selected={position === at}
            onPress={() => goTo(position)}
            repeats
            hitSlop={{ top: 18, bottom: 18, left: 4, right: 4 }}
            style={[
              styles.dot,
              { backgroundColor: position === at ? accent : colorAlpha(textMuted, 0.35) },
            ]}
          />
        ))}
      </View>
      <View style={styles.nav}>
        <PanelNavButton
          icon="chevronLeft"
          label={job.panelPrev}
          disabled={at === 0}
          onPress={() => goTo(at - 1)}
        />
        <PanelNavButton
          icon="chevronRight"
          label={job.panelNext}
          disabled={at === last}
          onPress={() => goTo(at + 1)}
        />
      </View>
    </View>
  );
}

/**
 * `tabular-nums` gives all digits the same width, so the pill doesn't jitter from step to step.
 */
const styles = StyleSheet.create({
  box: { gap: space.md, padding: space.md, borderWidth: 1, borderRadius: radius.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
  pill: { paddingHorizontal: space.sm, paddingVertical: 3, borderRadius: radius.pill },
  step: { fontVariant: ['tabular-nums'], fontWeight: '700' },
  scene: { gap: 2 },
  bold: { fontWeight: '700' },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.sm },
  dot: { width: 8, height: 8, borderRadius: radius.pill },
  nav: { flexDirection: 'row', gap: space.sm },
});
