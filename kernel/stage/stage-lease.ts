import { useEffect, useEffectEvent, useState } from 'react';
import { bindStageCloser, leaveStage, takeStage, unbindStageCloser } from './stage';
import { useStageDepth } from './stage-depth';

interface StageLease {
  /** The surface may show. */
  staged: boolean;
  /** Gives the stage up before `visible` turns false, so that the next surface needn't wait. */
  release: () => void;
}

let lastSheet = 0;

export function nextSheetId(): string {
  lastSheet += 1;
  return `sheet:${lastSheet}`;
}

/** Holds the stage for a sheet while it is visible; one inside another surface needs none. */
export function useStageLease(visible: boolean, onClose: () => void): StageLease {
  const nested = useStageDepth() > 0;
  const [id] = useState(nextSheetId);
  const [shown, setShown] = useState(false);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (nested) return;
    bindStageCloser(id, () => close());
    return () => {
      leaveStage(id);
      unbindStageCloser(id);
    };
  }, [nested, id]);

  useEffect(() => {
    if (nested) return;
    if (visible) {
      takeStage(id, () => setShown(true));
    } else {
      setShown(false);
      leaveStage(id);
    }
  }, [nested, id, visible]);

  const release = () => {
    if (nested) return;
    setShown(false);
    leaveStage(id);
  };
  return { staged: visible && (nested || shown), release };
}

/** For sheets that need no more than to know whether they are in front. @public */
export function useStageSheet(visible: boolean, onClose: () => void): boolean {
  return useStageLease(visible, onClose).staged;
}
