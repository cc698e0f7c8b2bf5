import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { useStageLease } from '@/kernel/stage/stage-lease';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';

export interface SurfaceLife {
  /** The window exists: from the moment the stage lets the surface show to the end of its exit. */
  rendered: boolean;
  /** In front and taking touches. */
  active: boolean;
  /** 0 is away, 1 in place. */
  progress: Animated.Value;
  /** Plays the exit; the owner hears of it when the surface has gone. */
  close: () => void;
}

interface SurfaceLifeOptions {
  visible: boolean;
  /** Tells one content from the next: a surface that is just leaving comes back with it. */
  content?: unknown;
  onClose: () => void;
  onExited?: () => void;
  enterMs: number;
  exitMs: number;
  /** Shows at once, without an entry, when it opens together with what it stands in. */
  startsInPlace?: boolean;
  /** Hides the keyboard also when the owner closes the surface. */
  dropsKeyboard?: boolean;
}

/** The coming and going of one sheet or modal: it waits for the stage, enters, and leaves by any road once. */
export function useSurfaceLife({
  visible,
  content,
  onClose,
  onExited,
  enterMs,
  exitMs,
  startsInPlace = false,
  dropsKeyboard = false,
}: SurfaceLifeOptions): SurfaceLife {
  /** The content with which the surface closed itself, until the owner has heard of it. */
  const [closed, setClosed] = useState<{ content: unknown } | null>(null);
  const { staged: active, release } = useStageLease(visible && !closed, onClose);
  const [rendered, setRendered] = useState(active);
  const [progress] = useState(() => new Animated.Value(active && startsInPlace ? 1 : 0));

  if (active && !rendered) setRendered(true);
  if (closed && !(visible && closed.content === content)) setClosed(null);

  const exited = useEffectEvent(() => {
    setRendered(false);
    if (closed) {
      // Before the owner hears of it, who may have something else to show: what is visible after that comes in anew.
      setClosed(null);
      onClose();
    }
    onExited?.();
  });

  // In the layout phase: its cleanup must come before that of the views, which stop the animation when they go.
  useLayoutEffect(() => {
    if (!rendered) return;
    let current = true;
    if (!active && dropsKeyboard) dismissKeyboard();
    const run = active ? enter(progress, enterMs) : leave(progress, exitMs);
    // Whatever ends an exit, short of a new entry, takes the window away: a scrim that stays would lock the app.
    run.start(() => {
      if (current && !active) exited();
    });
    return () => {
      current = false;
      run.stop();
    };
  }, [active, rendered, progress, enterMs, exitMs, dropsKeyboard]);

  function close() {
    if (!active) return;
    dismissKeyboard();
    setClosed({ content });
    release();
  }

  return { rendered, active, progress, close };
}

function enter(progress: Animated.Value, duration: number) {
  return Animated.timing(progress, {
    toValue: 1,
    duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: NATIVE_DRIVER,
  });
}

function leave(progress: Animated.Value, duration: number) {
  return Animated.timing(progress, {
    toValue: 0,
    duration,
    easing: Easing.in(Easing.cubic),
    useNativeDriver: NATIVE_DRIVER,
  });
}
