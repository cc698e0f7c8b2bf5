import { type ReactNode, useRef } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { DRAG_HIDES_KEYBOARD } from '@/kernel/ui/layout/drag-hides-keyboard';
import { grow } from '@/kernel/ui/motion/entry-motion';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { letKeysScroll } from '@/kernel/ui/sheets/keys-scroll';
import { SurfaceWindow } from '@/kernel/ui/sheets/surface-window';
import { useSurfaceLife } from '@/kernel/ui/sheets/use-surface-life';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { centerBodyHeight, centerPanelWidth } from './center-geometry';

interface AppCenterModalProps {
  visible: boolean;
  /** The modal has closed, or must make room for another surface: `visible` has to turn false. */
  onClose: () => void;
  /** The modal has left the screen, whoever closed it. */
  onExited?: () => void;
  /** Calls `onClose` before the exit, not after it: for an owner that may open the modal again meanwhile. */
  tellsAtOnce?: boolean;
  /** The color of the glow and the edge. */
  accent?: string;
  /** Names the panel; it is not drawn. */
  title?: string;
  /** The content has parts that stay in view, and puts the others into a `CenterScroll` itself. */
  scrollsItself?: boolean;
  children?: ReactNode;
}

/** A panel in the middle of the window. `AppPanelHeader` is the head for its content. */
export function AppCenterModal({
  visible,
  onClose,
  onExited,
  tellsAtOnce = false,
  accent,
  title = '',
  scrollsItself = false,
  children,
}: AppCenterModalProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const still = useReducedMotion();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const ownLife = useSurfaceLife({
    visible,
    onClose,
    onExited,
    enterMs: 260,
    exitMs: 180,
    startsInPlace: true,
    dropsKeyboard: true,
  });
  const life = tellsAtOnce ? { ...ownLife, close: onClose } : ownLife;
  const keyboard = useKeyboardInset(life.rendered);

  const tint = accent ?? colors.accent;
  const motion = {
    opacity: life.progress,
    transform: [{ scale: grow(life.progress, still ? 1 : 0.92) }],
  };
  const body = { windowHeight: height - keyboard, top: insets.top, bottom: insets.bottom };

  return (
    <SurfaceWindow
      life={life}
      title={title.trim()}
      scrimStyle={styles.scrim}
      style={[
        styles.window,
        { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 8 + keyboard },
      ]}
    >
      <Animated.View style={[styles.glow, glowPaint(tint), motion]} />
      <Animated.View
        style={[
          styles.panel,
          isDark ? styles.onDark : styles.onLight,
          {
            width: centerPanelWidth(width),
            maxHeight: centerBodyHeight(body),
            backgroundColor: isDark ? colorAlpha(colors.surfaceMuted, 0.92) : colors.surface,
            borderColor: colorAlpha(tint, isDark ? 0.34 : 0.26),
          },
          motion,
        ]}
      >
        {scrollsItself ? children : <CenterScroll>{children}</CenterScroll>}
      </Animated.View>
    </SurfaceWindow>
  );
}

export function CenterScroll({ children }: { children: ReactNode }) {
  const scroller = useRef<ScrollViewInstance>(null);
  return (
    <ScrollView
      ref={scroller}
      onContentSizeChange={() => letKeysScroll(scroller.current)}
      style={styles.body}
      bounces={false}
      keyboardDismissMode={DRAG_HIDES_KEYBOARD}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}

/** Some 220 points across; the shadow makes most of it, so that it has no edge. */
function glowPaint(tint: string): ViewStyle {
  const color = colorAlpha(tint, 0.22);
  return { backgroundColor: color, boxShadow: `0px 0px 50px 50px ${color}` };
}

const GLOW_CORE = 60;

const styles = StyleSheet.create({
  window: { zIndex: 120, alignItems: 'center', justifyContent: 'center' },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.72)' },
  glow: {
    position: 'absolute',
    width: GLOW_CORE,
    height: GLOW_CORE,
    borderRadius: 160,
    zIndex: 121,
    pointerEvents: 'none',
  },
  panel: { borderWidth: 1, borderRadius: radius.lg, overflow: 'hidden', zIndex: 122 },
  onDark: { boxShadow: '0px 18px 36px rgba(0,0,0,0.42)', elevation: 24 },
  onLight: { boxShadow: '0px 8px 24px rgba(15,23,42,0.08)', elevation: 8 },
  body: { width: '100%', flexGrow: 0, flexShrink: 1 },
});
