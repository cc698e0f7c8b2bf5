import { type ReactNode, use, useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { useStageDepth } from '@/kernel/stage/stage-depth';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastCard } from './toast-card';
import { followToastFloors } from './toast-floor';
import { isStillSo, type ToastItem, toastQueue } from './toast-queue';
import { toastStyles as styles } from './toast-styles';

/**
 * The hosts that are mounted, the one in front last. Only that one draws, or a toast would show twice while a sheet
 * comes or goes.
 */
const hosts = createCell<readonly symbol[]>([]);

interface ToastHostProps {
  /** It stands in a window of its own, over the app's. */
  inWindow?: boolean;
}

/** Draws the app's current toast. One stands at the root, one more in every modal window, so that none hides it. */
export function ToastHost({ inWindow = false }: ToastHostProps) {
  const [id] = useState(() => Symbol('toast host'));
  const isInFront = useValue(hosts).at(-1) === id;
  const [current, setItem] = useState<ToastItem | null>(null);
  const item = isInFront ? current : null;
  const progress = useAnimatedNumber(0);
  const still = useReducedMotion();

  useEffect(() => {
    // At the start a window may be open before the app's own host is there.
    hosts.set(inWindow ? [...hosts.get(), id] : [id, ...hosts.get()]);
    return () => hosts.set(hosts.get().filter((host) => host !== id));
  }, [id, inWindow]);

  useEffect(() => {
    // A host that is mounted while a toast shows takes it over as it stands, without its entry.
    let shown = toastQueue.current();
    setItem(shown);
    progress.setValue(shown ? 1 : 0);

    return toastQueue.subscribe((next) => {
      if (next) {
        setItem(next);
        progress.setValue(0);
        enter(progress).start();
      } else if (shown && !isStillSo(shown)) {
        // Fading, it would still be read over the screen that has come.
        setItem(null);
      } else {
        leave(progress).start(({ finished }) => {
          if (finished) setItem(null);
        });
      }
      shown = next;
    });
  }, [progress]);

  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [still ? 1 : 0.88, 1] });
  return (
    <ToastLayer empty={!item} touchable={item?.action !== undefined} floor={useFloor(item)}>
      <Animated.View
        testID="toast"
        style={[styles.wrapper, { opacity: progress, transform: [{ scale }] }]}
      >
        <LiveRegion>{item && <ToastCard item={item} onLeave={toastQueue.dismiss} />}</LiveRegion>
      </Animated.View>
    </ToastLayer>
  );
}

export function ModalToastHost() {
  return <ToastHost inWindow />;
}

const ABOVE_TAB_BAR = 88;
/** What a toast of two lines needs. Above a sheet that the keyboard has lifted to the top it would not be seen. */
const TOAST_ROOM = 96;

/** How far from the lower edge the bars reach that the toast must not cover. */
function useFloor(item: ToastItem | null): number {
  const depth = useStageDepth();
  const { height } = useWindowDimensions();
  const keyboard = useKeyboardInset(item !== null);
  const [floor, setFloor] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bars rise with the keyboard.
  useEffect(() => {
    setFloor(0);
    if (!item) return;
    return followToastFloors(depth, (top) => {
      if (top >= TOAST_ROOM) setFloor((known) => Math.max(known, height - top));
    });
  }, [item, depth, height, keyboard]);
  return floor;
}

interface ToastLayerProps {
  floor?: number;
  /** Whether what it holds takes touches; the layer itself never does. */
  touchable?: boolean;
  /** There is no toast: the layer covers nothing, but stays mounted for the next one. */
  empty?: boolean;
  children: ReactNode;
}

export function ToastLayer({
  floor = 0,
  touchable = false,
  empty = false,
  children,
}: ToastLayerProps) {
  const keyboard = useKeyboardInset(!empty);
  // The screen of a failed app has no provider of the safe area around it.
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // Above the keyboard or the tab bar: one place for all, where it covers the least.
  const usual = bottom + (keyboard > 0 ? keyboard + space.lg : ABOVE_TAB_BAR);
  const room = { paddingBottom: floor > 0 ? Math.max(usual, floor + space.sm) : usual };
  return (
    <View
      style={[
        empty ? styles.emptyLayer : [styles.layer, room],
        touchable ? styles.letsThrough : styles.clear,
      ]}
    >
      {children}
    </View>
  );
}

function enter(progress: Animated.Value) {
  return Animated.spring(progress, {
    toValue: 1,
    friction: 8,
    tension: 80,
    useNativeDriver: NATIVE_DRIVER,
  });
}

function leave(progress: Animated.Value) {
  return Animated.timing(progress, {
    toValue: 0,
    duration: 180,
    easing: Easing.in(Easing.cubic),
    useNativeDriver: NATIVE_DRIVER,
  });
}
