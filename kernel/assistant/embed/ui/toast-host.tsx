/*
 * Draws toasts in the middle of a layer that covers its parent and lets touches through. Two buses
 * feed one slot: a new toast replaces the one shown, restarts the entrance and sets a new timer,
 * which later starts the fade. The toast leaves the state only once that fade has run to its end.
 * A single animated number drives both opacity and scale.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import type { AssistantColors } from '@/kernel/assistant/kit/providers/theme-tokens';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import {
  type AssistantToastItem,
  type AssistantToastType,
  sharedToastBus,
} from '@/kernel/assistant/kit/ui/toast-bus';
import { useToastBus } from '@/kernel/assistant/kit/ui/toast-context';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { APP_EASE_IN } from './animate-to';

const FADE_MS = 180;

/**
 * Maps each toast type to a key of the theme's colours, not to a colour, so the tint follows the
 * theme in use.
 */
const COLORS: Record<AssistantToastType, keyof AssistantColors> = {
  success: 'success',
  error: 'danger',
  warning: 'warning',
  info: 'accent',
};

/** Shows the notes of the nearest bus and of the shared one, one at a time. */
export function KitToastHost() {
  const bus = useToastBus();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const [toast, setToast] = useState<AssistantToastItem | null>(null);
  const progress = useAnimatedNumber(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Fades out and only then clears the toast; clearing it first would unmount the view before the
  // fade could be seen. With a durationMs of 3000 the toast goes about 3180 ms after it came.
  function hide(): void {
    Animated.timing(progress, {
      toValue: 0,
      duration: FADE_MS,
      easing: APP_EASE_IN,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => {
      // A newer note has ended the fade, and stays.
      if (finished) setToast(null);
    });
  }

  // As an effect event this can be called from the subscriptions without being a dependency, so
  // they are renewed only when the bus changes.
  const show = useEffectEvent((next: AssistantToastItem) => {
    // The old toast's timer must go first, or it would hide the new toast too early.
    clearTimeout(timer.current);
    setToast(next);
    // Setting the value stops an animation still running on it, and the new toast enters from
    // zero.
    progress.setValue(0);
    Animated.spring(progress, {
      toValue: 1,
      friction: 8,
      tension: 80,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
    timer.current = setTimeout(hide, next.durationMs);
  });

  useEffect(() => {
    // There may be no bus nearby; the shared one is subscribed to either way.
    const leaveOwn = bus?.subscribe((next) => show(next));
    const leaveShared = sharedToastBus().subscribe((next) => show(next));
    return () => {
      leaveOwn?.();
      leaveShared();
      clearTimeout(timer.current);
    };
  }, [bus]);

  // With no toast the info colour stands in, so there is a tint on every render.
  const tint = theme.colors[COLORS[toast?.type ?? 'info']];
  // At a progress of 0.5 the scale is 0.94.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.88, 1] });
  return (
    <View style={styles.layer}>
      <LiveRegion>
        {toast && (
          <Animated.View
            style={[
              styles.toast,
              {
                borderColor: colorAlpha(tint, 0.32),
                boxShadow: `0px 0px 80px ${colorAlpha(tint, 0.16)}, 0px 10px 24px rgba(0,0,0,0.48)`,
                opacity: progress,
                transform: [{ scale }],
              },
            ]}
          >
            {toast.icon && (
              <View
                style={[
                  styles.badge,
                  { borderColor: colorAlpha(tint, 0.28), backgroundColor: colorAlpha(tint, 0.16) },
                ]}
              >
                <KitIcon name={toast.icon} size={13} color={tint} />
              </View>
            )}
            <KitText style={styles.words}>{toast.message}</KitText>
          </Animated.View>
        )}
      </LiveRegion>
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  layer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xl,
    pointerEvents: 'none',
  },
  toast: {
    maxWidth: 340,
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    borderWidth: 1,
    borderRadius: radius.lg,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.94),
  },
  badge: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
  },
  words: { flexShrink: 1, fontSize: 14.5, lineHeight: 20, fontWeight: '600', textAlign: 'center' },
}));
