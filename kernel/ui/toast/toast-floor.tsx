import { useEffect, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { createCell } from '@/kernel/signals/cell';
import { useStageDepth } from '@/kernel/stage/stage-depth';

interface Floor {
  /** How many windows lie below the one in which the bar stands. */
  depth: number;
  view: ViewInstance;
}

const floors = createCell<readonly Floor[]>([]);
/** A window slides in first. */
const SLIDE_MS = 400;

/** A bar at the bottom that people go on using while a toast shows: toasts stand above it. */
export function ToastFloor(bar: ViewProps) {
  const depth = useStageDepth();
  return depth === 0 ? <ScreenFloor {...bar} /> : <FloorView {...bar} depth={depth} isShown />;
}

/** A screen stays mounted while another is in front, so its bar counts only when the screen is in front itself. */
function ScreenFloor(bar: ViewProps) {
  return <FloorView {...bar} depth={0} isShown={useIsInFront()} />;
}

function FloorView({ depth, isShown, ...bar }: ViewProps & { depth: number; isShown: boolean }) {
  const ref = useRef<ViewInstance>(null);
  useEffect(() => {
    if (!isShown || !ref.current) return;
    const floor = { depth, view: ref.current };
    floors.set([...floors.get(), floor]);
    return () => floors.set(floors.get().filter((other) => other !== floor));
  }, [depth, isShown]);
  return <View {...bar} ref={ref} />;
}

/** Tells, for each of that window's bars, where in the window it begins, and again whenever another bar comes. */
export function followToastFloors(depth: number, tell: (top: number) => void): () => void {
  let again: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  function measure() {
    for (const floor of floors.get()) {
      if (floor.depth !== depth) continue;
      floor.view.measureInWindow((_x, top, _width, height) => {
        if (height > 0 && !isOver) tell(top);
      });
    }
  }
  function measureTwice() {
    measure();
    clearTimeout(again);
    again = setTimeout(measure, SLIDE_MS);
  }
  measureTwice();
  const unsubscribe = floors.subscribe(measureTwice);
  return () => {
    isOver = true;
    unsubscribe();
    clearTimeout(again);
  };
}
