import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { msSince } from '@/kernel/signals/elapsed';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { dragCloses, dragOffset, isSheetDrag, type SheetPlacement } from './sheet-geometry';

const DRAG_END_MS = 600;
/** A finger that has not moved for so long holds the sheet. Its last speed is still told then. */
const STILL_MS = 100;

interface DragOwner {
  placement: SheetPlacement;
  onClose: () => void;
}

/** The sheet under the finger: how far it is dragged, and the handlers for whatever it is dragged by. */
export function useSheetDrag(placement: SheetPlacement, active: boolean, onClose: () => void) {
  const [drag] = useState(createSheetDrag);
  useEffect(() => drag.follow({ placement, onClose }), [drag, placement, onClose]);
  // A sheet called back while it leaves returns from where the finger left it.
  useEffect(() => {
    if (active) drag.settle();
  }, [drag, active]);
  useEffect(() => () => drag.offset.stopAnimation(), [drag]);
  return drag;
}

/** A drag outlives renders, so its handlers are made once and told of the latest owner. */
function createSheetDrag() {
  const offset = new Animated.Value(0);
  let owner: DragOwner = { placement: 'bottom', onClose: () => {} };
  let held = false;
  let draggedAt = 0;
  /** By the clock of the touches, which a busy device does not hold up. */
  let movedAt = 0;
  /** How far the finger had moved when the sheet began to follow it. */
  let before = 0;

  function settle(): void {
    Animated.spring(offset, {
      toValue: 0,
      bounciness: 0,
      speed: 20,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      held = false;
      return false;
    },
    onMoveShouldSetPanResponder: ({ nativeEvent }, gesture) => {
      before = gesture.dy;
      movedAt = nativeEvent.timestamp;
      return held && isSheetDrag(gesture);
    },
    onPanResponderMove: ({ nativeEvent }, { dy }) => {
      draggedAt = Date.now();
      movedAt = nativeEvent.timestamp;
      offset.setValue(dragOffset(owner.placement, dy));
    },
    onPanResponderRelease: ({ nativeEvent }, { dy, vy }) => {
      const speed = nativeEvent.timestamp - movedAt > STILL_MS ? 0 : vy;
      if (!dragCloses(owner.placement, { dy: before + dy, vy: speed })) {
        settle();
        return;
      }
      draggedAt = 0;
      owner.onClose();
    },
    onPanResponderTerminate: settle,
  });

  return {
    offset,
    settle,
    /** These go on the whole panel: a mouse has left the header long before its move counts as a drag. */
    panHandlers,
    /** For what the sheet is dragged by. It only notes that the touch began there. */
    grip: {
      onStartShouldSetResponderCapture: () => {
        held = true;
        return false;
      },
    },
    follow(next: DragOwner): void {
      owner = next;
    },
    /** A tap on the grab handle. One that comes right after a drag is the end of that drag, and closes nothing. */
    tap(): void {
      const endsDrag = msSince(draggedAt) < DRAG_END_MS;
      draggedAt = 0;
      if (!endsDrag) owner.onClose();
    },
  };
}
