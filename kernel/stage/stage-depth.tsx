import { createContext, type ReactNode, useContext } from 'react';

const StageDepthContext = createContext(0);

/** How many surfaces that hold the stage stand around this component. */
export function useStageDepth(): number {
  return useContext(StageDepthContext);
}

/** Wraps what a surface in front draws, so that sheets opened inside it never displace it. */
export function StageHeld({ children }: { children?: ReactNode }) {
  return <StageDepthContext value={useStageDepth() + 1}>{children}</StageDepthContext>;
}
