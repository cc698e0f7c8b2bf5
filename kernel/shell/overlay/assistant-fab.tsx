/*
 * Draws the floating round button that opens the assistant: a glow, an orb with the spark and a
 * small dot, stacked inside one touchable. Its colours follow the theme, except on the wonder tab,
 * which is treated as dark whatever the theme says. Place and touch margin come from the shared
 * FLOATING_BUTTON numbers.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useOnWonder, WONDER_NIGHT } from '@/kernel/nav/use-tab-path';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { FLOATING_BUTTON } from '@/kernel/ui/layout/use-scroller';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { FabSpark } from './fab-spark';

/** The way to the assistant from any screen. */
export function AssistantFab() {
  const colors = useColors();
  const isDark = useIsDark();
  const onWonder = useOnWonder();
  // On the wonder tab the ink is picked as for a dark theme, even when the app is in light mode.
  const accent = accentInk(colors, isDark || onWonder);
  // Borders of the orb and the dot take the colour of the page behind, so that both look cut out
  // of it.
  const ring = onWonder ? WONDER_NIGHT : colors.bg;
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is added to the fixed distance, so an inset of 34 lifts the button by 34.
  return (
    <Touchable
      label={useTexts().shell.assistantTitle}
      feedback="none"
      onPress={() => openAssistant()}
      hitSlop={FLOATING_BUTTON.slop}
      style={[styles.button, { bottom: bottom + FLOATING_BUTTON.bottom }]}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.glow, { backgroundColor: colorAlpha(accent, 0.45) }]} />
      <View
        style={[
          styles.orb,
          {
            backgroundColor: accent,
            borderColor: ring,
            boxShadow: `0px 8px 12px ${colorAlpha(accent, 0.45)}`,
          },
        ]}
      >
        <FabSpark />
      </View>
      <View style={[styles.dot, { backgroundColor: colors.danger, borderColor: ring }]} />
    </Touchable>
  );
}

/**
 * The glow reaches 3 past the orb on every side: it starts at -3 and is 50 wide, so it ends at 47,
 * where the orb ends at 44. It takes no touches itself.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    end: space.lg,
    width: FLOATING_BUTTON.size,
    height: FLOATING_BUTTON.size,
    zIndex: 50,
  },
  pressed: { transform: [{ scale: 1.08 }] },
  glow: {
    position: 'absolute',
    top: -3,
    start: -3,
    width: 50,
    height: 50,
    borderRadius: radius.pill,
    pointerEvents: 'none',
  },
  orb: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: 2.5,
  },
  dot: {
    position: 'absolute',
    top: 3,
    end: 3,
    width: 9,
    height: 9,
    borderRadius: radius.pill,
    borderWidth: 2,
  },
});
