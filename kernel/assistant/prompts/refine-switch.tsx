/*
 * Shows the rewording preference as a small chip that turns it on or off, beside a round button
 * that shows the hint as a toast. The chip keeps no state of its own: it reads refinePref through
 * useValue, and a press saves the opposite of what is shown. Colours follow the theme and are
 * stronger while rewording is on.
 */
import { StyleSheet, View } from 'react-native';
import {
  DEFAULT_REFINE_PREF,
  refinePref,
  saveRefinePref,
} from '@/kernel/assistant/prompts/refine/refine-pref';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

/**
 * In milliseconds, for the hint alone; the toasts of the switch name no duration.
 */
const HINT_MS = 4200;

/** Whether requests are reworded before they are sent, and a button that tells what that means. */
export function RefineSwitch() {
  const { refine } = useTexts();
  const colors = useColors();
  const isDark = useIsDark();
  // While there is no value the switch shows the default, which is on.
  const { enabled } = useValue(refinePref) ?? DEFAULT_REFINE_PREF;
  const ink = enabled ? accentInk(colors, isDark) : colors.textMuted;

  function flip() {
    // `enabled` is still the state before the press, so true leads to the text for turned off.
    showToast(enabled ? refine.turnedOff : refine.turnedOn, { icon: 'spark', about: 'refine' });
    // Not awaited: the toast is shown without waiting for the save.
    void saveRefinePref({ enabled: !enabled });
  }

  // The letter "i" is hidden from screen readers, as it says nothing by itself; the button carries
  // hintA11y as its label.
  return (
    <View style={styles.row}>
      <Touchable
        role="switch"
        label={refine.label}
        hint={refine.hint}
        selected={enabled}
        repeats
        onPress={flip}
        style={[
          styles.chip,
          {
            backgroundColor: colorAlpha(colors.surfaceMuted, enabled ? 0.88 : 0.62),
            borderColor: colorAlpha(colors.accent, enabled ? 0.48 : 0.2),
          },
        ]}
        pressedStyle={styles.pressed}
      >
        <View style={styles.icon}>
          <AppIcon name="spark" size={11} color={ink} />
        </View>
        <AppText
          numberOfLines={1}
          maxFontSizeMultiplier={1.1}
          style={[styles.label, styles.name, { color: ink }]}
        >
          {refine.label}
        </AppText>
      </Touchable>
      <Touchable
        label={refine.hintA11y}
        repeats
        onPress={() => showToast(refine.hint, { icon: 'spark', durationMs: HINT_MS })}
        style={[
          styles.info,
          {
            backgroundColor: colorAlpha(colors.surfaceMuted, 0.7),
            borderColor: colorAlpha(colors.accent, 0.22),
          },
        ]}
      >
        <AppText tone="muted" aria-hidden maxFontSizeMultiplier={1.2} style={styles.label}>
          i
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * The heights depend on each other. The chip is 26 high and its border takes 1 above and 1 below,
 * which leaves 24, the height of the icon box and the line height of the name. A wrapped name
 * therefore starts just where the chip cuts off. Change one and the others must follow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  // Where there is no room for the label it slips below the icon, out of sight: no cut word is left.
  chip: {
    flexShrink: 1,
    height: 26,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 3,
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  icon: { height: 24, justifyContent: 'center' },
  label: { fontSize: 11, fontWeight: '700' },
  name: { lineHeight: 24 },
  info: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
  },
  pressed: { opacity: 0.86 },
});
