/*
 * Shows a panel that slides up from the bottom over a dimmed backdrop, and keeps it mounted until
 * its closing animation has ended. The outer component decides whether anything is mounted; the
 * inner one runs a single progress value from 0 to 1 and back, which drives both fade and slide.
 * Pressing the backdrop or the close button only calls onClose, so the owner has to turn visible
 * off for the sheet to leave.
 */
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitCloseButton } from '@/kernel/assistant/kit/ui/close-button';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { useHiddenScrollBar } from '@/kernel/ui/layout/hidden-scroll-bar';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { APP_EASE_IN, APP_EASE_OUT, useAnimateTo } from './animate-to';
import { Backdrop } from './backdrop';
import { AppPortal } from './portal';

interface AppBottomSheetProps {
  /** The sheet never closes itself. */
  visible: boolean;
  title: string;
  subtitle?: string;
  closeLabel: string;
  onClose: () => void;
  /** It has left the screen. */
  onExited?: () => void;
  /** Below the body, which scrolls. */
  footer?: ReactNode;
  children?: ReactNode;
}

export function KitBottomSheet({ visible, onExited, ...sheet }: AppBottomSheetProps) {
  const [isMounted, setIsMounted] = useState(visible);
  // State is set during render so that the sheet appears without waiting for an effect. The check
  // on isMounted keeps this from repeating endlessly.
  if (visible && !isMounted) setIsMounted(true);
  if (!isMounted) return null;

  // Runs when the closing animation has finished. If the sheet is opened again halfway, the new
  // animation takes over, this is not called, and the sheet stays mounted.
  function leave(): void {
    setIsMounted(false);
    onExited?.();
  }

  // The portal stays visible as long as it is mounted, or the closing animation could not be seen.
  // Its own animation is off because the sheet moves itself.
  return (
    <AppPortal visible label={sheet.title} animation="none" onRequestClose={sheet.onClose}>
      <Sheet {...sheet} visible={visible} onGone={leave} />
    </AppPortal>
  );
}

function Sheet({
  visible,
  title,
  subtitle,
  closeLabel,
  onClose,
  footer,
  onGone,
  children,
}: Omit<AppBottomSheetProps, 'onExited'> & { onGone: () => void }) {
  const styles = stylesOf(useAssistantTheme());
  // Starting at 0 lets a sheet that is visible from the outset slide in too.
  const progress = useAnimatedNumber(0);
  // onDone is given only while closing; otherwise the sheet would be unmounted as soon as it had
  // opened.
  useAnimateTo({
    value: progress,
    to: visible ? 1 : 0,
    durationMs: visible ? 260 : 200,
    easing: visible ? APP_EASE_OUT : APP_EASE_IN,
    onDone: visible ? undefined : onGone,
  });
  // Halfway, at 0.5, the panel sits 210 below its resting place.
  const fall = progress.interpolate({ inputRange: [0, 1], outputRange: [FALL, 0] });
  return (
    <View style={styles.layer}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Backdrop label={closeLabel} onPress={onClose} />
      </Animated.View>
      <Animated.View
        style={[styles.panel, { opacity: progress, transform: [{ translateY: fall }] }]}
      >
        <View style={styles.handle} />
        <View style={styles.head}>
          <View style={styles.titles}>
            <KitText size="heading" numberOfLines={2}>
              {title}
            </KitText>
            {subtitle ? (
              <KitText size="caption" tone="muted" numberOfLines={2}>
                {subtitle}
              </KitText>
            ) : null}
          </View>
          <KitCloseButton label={closeLabel} onPress={onClose} />
        </View>
        <ScrollView
          {...useHiddenScrollBar()}
          bounces={false}
          overScrollMode="never"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.body}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        {footer}
      </Animated.View>
    </View>
  );
}

/**
 * A fixed distance, not the panel's measured height. A taller panel is not moved fully off the
 * screen, but its opacity reaches 0 at the same moment.
 */
const FALL = 420;

/**
 * The layer itself takes no touches, its children do. The panel stops at 88% of the height; beyond
 * that the body shrinks and scrolls, while the head and footer keep their size.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  layer: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    width: '100%',
    maxHeight: '88%',
    gap: space.sm,
    padding: space.md,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.border,
    borderTopStartRadius: radius.lg,
    borderTopEndRadius: radius.lg,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.94),
  },
  handle: {
    alignSelf: 'center',
    width: 38,
    height: 4,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.textMuted, 0.3),
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  titles: { flex: 1, minWidth: 0, gap: 2 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: space.sm },
}));
