/*
 * Wraps its children in a view that claims sideways drags and, on release, dismisses or goes back.
 * The pan handlers are made once per mounted container and read the newest properties from a
 * variable they share with `follow`, which an effect calls after a change.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import {
  isBackSwipe,
  isSideways,
  performBackOrDismissGesture,
  performDismissGesture,
} from './back-gesture';

interface SwipeGestureContainerProps {
  /** Takes the place of going back. */
  onDismiss?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  children?: ReactNode;
}

/** Turns sideways swipes into a step back. */
export function SwipeGestureContainer({
  onDismiss,
  disabled = false,
  style,
  pointerEvents,
  children,
}: SwipeGestureContainerProps) {
  // Passed uncalled, so React runs it on the first render only and a drag keeps its handlers
  // through later ones.
  const [swipe] = useState(createSwipe);
  useEffect(() => swipe.follow({ onDismiss, disabled }), [swipe, onDismiss, disabled]);

  return (
    <View style={[styles.fill, style]} pointerEvents={pointerEvents} {...swipe.panHandlers}>
      {children}
    </View>
  );
}

/** A swipe outlives renders, so its handlers are made once and told of the latest properties. */
function createSwipe() {
  let latest: Pick<SwipeGestureContainerProps, 'onDismiss' | 'disabled'> = {};
  const { panHandlers } = PanResponder.create({
    // Asked on movement, not on touch, so taps still reach the children.
    onMoveShouldSetPanResponder: (_, gesture) => !latest.disabled && isSideways(gesture),
    onPanResponderRelease: (_, gesture) => {
      const { onDismiss, disabled } = latest;
      // Checked again, since the container may have been disabled after the drag was claimed. A
      // claimed drag that is no back swipe ends without effect.
      if (disabled || !isBackSwipe(gesture)) return;
      if (onDismiss) performDismissGesture(onDismiss);
      else performBackOrDismissGesture();
    },
  });
  return {
    panHandlers,
    follow(props: typeof latest): void {
      latest = props;
    },
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
