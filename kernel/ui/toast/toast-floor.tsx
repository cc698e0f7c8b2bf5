import { useEffect, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { useStageDepth } from '@/kernel/stage/stage-depth';

interface Floor {
  /** How many windows lie below the one in which the bar stands. */
  depth: number;
  view: ViewInstance;
}

const floors = new Set<Floor>();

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
    floors.add(floor);
    return () => {
      floors.delete(floor);
    };
  }, [depth, isShown]);
  return <View {...bar} ref={ref} />;
}

/** Tells, for each of that window's bars, where in the window it begins. */
export function measureToastFloors(depth: number, tell: (top: number) => void): void {
  for (const floor of floors) {
    if (floor.depth !== depth) continue;
    floor.view.measureInWindow((_x, top, _width, height) => {
      if (height > 0) tell(top);
    });
  }
}
