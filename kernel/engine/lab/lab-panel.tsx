/*
 * Lays out a panel that slides up from the bottom, with a fixed header, a scrolling middle and a
 * footer. The progress of the surface life drives both its fade and its travel. When the keyboard
 * opens, the bottom padding grows by its height and the footer goes, so the cards keep the room
 * that is left.
 */
import { type ReactNode, useRef } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { DRAG_HIDES_KEYBOARD } from '@/kernel/ui/layout/drag-hides-keyboard';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { letKeysScroll } from '@/kernel/ui/sheets/keys-scroll';
import { fullSheetHeight } from '@/kernel/ui/sheets/sheet-geometry';
import { sheetStyles } from '@/kernel/ui/sheets/sheet-styles';
import type { SurfaceLife } from '@/kernel/ui/sheets/use-surface-life';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface LabPanelProps {
  /**
   * Only its progress is read here: 0 is away, 1 is in place.
   */
  life: SurfaceLife;
  header: ReactNode;
  /** It makes room for the keyboard. */
  footer: ReactNode;
  children: ReactNode;
}

/** The lab's own panel: as high as a full sheet, with its cards between header and footer. */
export function LabPanel({ life: { progress }, header, footer, children }: LabPanelProps) {
  const { bg, border } = useColors();
  const still = useReducedMotion();
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardInset();
  const height = fullSheetHeight(useWindowDimensions().height, insets.top);
  const scroller = useRef<ScrollViewInstance>(null);
  // The panel travels its own height: at a height of 800 and a progress of 0.25 it stands 600
  // below its place. With reduced motion both ends are 0, and only the fade remains.
  const travel = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [still ? 0 : height, 0],
  });
  // The bottom padding takes the larger of the safe area and space.lg, then adds the keyboard.
  // With an inset of 34, if that is the larger, and a keyboard of 300, it comes to 334.
  return (
    <Animated.View
      style={[
        sheetStyles.sheetContainer,
        sheetStyles.sheetContainerBottom,
        styles.panel,
        {
          height,
          backgroundColor: bg,
          borderColor: border,
          paddingBottom: Math.max(insets.bottom, space.lg) + keyboard,
          opacity: progress,
          transform: [{ translateY: travel }],
        },
      ]}
    >
      {header}
      <ScrollView
        ref={scroller}
        onContentSizeChange={() => letKeysScroll(scroller.current)}
        style={sheetStyles.bodyFill}
        contentContainerStyle={styles.cards}
        bounces={false}
        overScrollMode="never"
        keyboardDismissMode={DRAG_HIDES_KEYBOARD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      {keyboard === 0 && <View style={styles.footer}>{footer}</View>}
    </Animated.View>
  );
}

/**
 * The height is set in the component from the window; maxHeight keeps it within the parent if that
 * is smaller.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: '100%', gap: space.md, paddingTop: space.lg },
  cards: { gap: space.md, padding: space.md, paddingTop: space.xs },
  footer: { gap: space.sm },
});
