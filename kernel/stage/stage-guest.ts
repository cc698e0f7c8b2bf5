/*
 * Shows a guest in one of two ways: over an occupied stage it only watches the occupant, while on
 * a free stage it takes the stage itself and can be displaced.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  bindStageCloser,
  leaveStage,
  stageIsFree,
  stageOccupant,
  subscribeStage,
  takeStage,
  unbindStageCloser,
} from './stage';
import { nextSheetId } from './stage-lease';

/** Shows over whatever is in front without displacing it, and closes when that changes. */
export function useStageGuest(visible: boolean, onClose: () => void): boolean {
  const [id] = useState(nextSheetId);
  const [shown, setShown] = useState(false);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (!visible) {
      setShown(false);
      return;
    }
    if (!stageIsFree()) {
      const host = stageOccupant();
      setShown(true);
      return subscribeStage(() => {
        // Compares occupants because the same one may take the stage again, or still be waiting to
        // show; neither should close the guest.
        if (stageOccupant() !== host) close();
      });
    }
    bindStageCloser(id, () => close());
    takeStage(id, () => setShown(true));
    return () => {
      leaveStage(id);
      unbindStageCloser(id);
    };
  }, [id, visible]);

  // Hides in the very render where visible turns false, before the effect resets shown.
  return visible && shown;
}
