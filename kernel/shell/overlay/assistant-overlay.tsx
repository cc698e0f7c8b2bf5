/*
 * Slides the assistant up as a sheet over a dimmed screen and down again when it is closed. The
 * overlay store owns whether it is open: visible comes in from outside, and closing goes back
 * through closeOverlay. One progress value drives the movement, while the keyboard's state decides
 * the bottom padding and what RefinePlace leaves on show.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AssistantWorkbench } from '@/kernel/assistant/workbench/workbench';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppKeyboardAvoid } from '@/kernel/keyboard/keyboard-avoid';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { COLUMN } from '@/kernel/ui/layout/column';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { SurfaceWindow } from '@/kernel/ui/sheets/surface-window';
import { useSurfaceLife } from '@/kernel/ui/sheets/use-surface-life';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { AppOverlayPanel } from './overlay-panel';
import { RefinePlace } from './refine-place';
import { useHandedText } from './use-handed-text';

/** The assistant, risen over the screen one is on. */
export function AssistantOverlay({ visible }: { visible: boolean }) {
  const { shell } = useTexts();
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const still = useReducedMotion();
  // Reduced to a yes or no, because the padding and RefinePlace only ask whether there is a
  // keyboard, not how high it is.
  const keyboardUp = useKeyboardInset(visible) > 0;
  // The nonce grows with each text handed over, so the same words given twice in one opening can
  // still be told apart. All three fall back to nothing once the overlay is hidden.
  const { seed, seedNonce, autoSend } = useHandedText(visible);
  const life = useSurfaceLife({
    visible,
    onClose: closeOverlay,
    enterMs: 280,
    exitMs: 220,
    dropsKeyboard: true,
  });
  // Goes from a full window height below to its place: in a window 800 high, progress 0.25 puts
  // the sheet 600 down. With reduced motion it stays at 0, and the opacity follows the progress
  // instead.
  const travel = life.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [still ? 0 : height, 0],
  });

  // The top margin keeps 16 clear of the inset but never falls under 64: an inset of 59 gives 75,
  // one of 20 gives 64.
  return (
    <SurfaceWindow
      // The store closes it at once, so that it can be opened again while it still slides out.
      life={{ ...life, close: closeOverlay }}
      title={shell.assistantTitle}
      scrimStyle={[StyleSheet.absoluteFill, { backgroundColor: colorAlpha(colors.bg, 0.72) }]}
      style={styles.window}
    >
      <Animated.View
        style={[
          styles.sheet,
          { marginTop: Math.max(insets.top + 16, 64) },
          { opacity: still ? life.progress : 1, transform: [{ translateY: travel }] },
        ]}
      >
        <AppKeyboardAvoid>
          <AppOverlayPanel
            placement="sheet"
            paddingTop={space.sm}
            paddingBottom={
              keyboardUp ? insets.bottom + space.xs : Math.max(insets.bottom, space.lg)
            }
          >
            <View style={[styles.grab, { backgroundColor: colorAlpha(colors.textMuted, 0.4) }]} />
            <RefinePlace keyboardUp={keyboardUp}>
              <AssistantWorkbench
                seed={seed}
                seedNonce={seedNonce}
                autoSend={autoSend}
                onClose={closeOverlay}
                hearsSends
              />
            </RefinePlace>
          </AppOverlayPanel>
        </AppKeyboardAvoid>
      </Animated.View>
    </SurfaceWindow>
  );
}

/**
 * The sheet clips its content, so that nothing inside sticks out of the rounded top corners.
 */
const styles = StyleSheet.create({
  window: { flex: 1 },
  sheet: {
    ...COLUMN,
    flex: 1,
    borderTopStartRadius: radius.lg,
    borderTopEndRadius: radius.lg,
    overflow: 'hidden',
  },
  grab: { alignSelf: 'center', width: 36, height: 4, borderRadius: radius.pill },
});
