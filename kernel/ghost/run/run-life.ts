import { GhostError } from '@/kernel/ghost/wire/ghost-error';
import { type Broadcast, createBroadcast } from '@/kernel/signals/broadcast';
import { PauseGate } from './pause-gate';
import { type GhostRunEvent, TERMINAL_STATES, transition } from './run-states';
import type { GhostRunEvents, GhostRunState } from './run-types';

type Stop = 'E_YIELDED' | 'E_ABORTED';

export type RunLife = ReturnType<typeof createRunLife>;

/** Where a run stands, and how it is held or ended from outside. */
export function createRunLife() {
  const events: { readonly [Name in keyof GhostRunEvents]: Broadcast<GhostRunEvents[Name]> } = {
    state: createBroadcast(),
    step: createBroadcast(),
    yield: createBroadcast(),
    loop: createBroadcast(),
  };
  const gate = new PauseGate();
  const stopper = new AbortController();
  let state: GhostRunState = 'idle';
  let stoppedBy: Stop | null = null;

  const fire = (event: GhostRunEvent) => {
    const next = transition(state, event);
    if (next === state) return;
    state = next;
    events.state.emit(next);
  };

  return {
    events,
    /** Fires when the run was stopped: every wait observes it. */
    signal: stopper.signal,
    state: () => state,
    stoppedBy: () => stoppedBy,
    fire,
    /** Passes at once unless the run is paused. */
    whenOpen: () => gate.wait(),

    checkAlive(): void {
      if (stoppedBy) throw new GhostError(stoppedBy);
    },

    pause(): void {
      if (state !== 'running') return;
      gate.pause();
      fire('pause');
    },

    resume(): void {
      if (state !== 'paused') return;
      gate.resume();
      fire('resume');
    },

    /** False when the run has ended already. The user's own hand outweighs an abort. */
    stop(by: Stop): boolean {
      if (TERMINAL_STATES.has(state) || stoppedBy === 'E_YIELDED' || stoppedBy === by) return false;
      stoppedBy = by;
      gate.resume();
      stopper.abort();
      return true;
    },
  };
}
