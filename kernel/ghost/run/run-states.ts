/*
 * Holds the life of a run as a table: a state lists the events it accepts and where they lead. The
 * four end events are open to every state that isn't final, `idle` included, so a script can be
 * refused before it starts. Final states accept nothing, so the first ending stays.
 */
import type { GhostRunState } from './run-types';

export type GhostRunEvent =
  | 'start'
  | 'ready'
  | 'confirm_wait'
  | 'confirm_done'
  | 'pause'
  | 'resume'
  | 'loop'
  | 'finish'
  | 'touch'
  | 'abort'
  | 'fail';

type Ways = Readonly<Partial<Record<GhostRunEvent, GhostRunState>>>;

const ENDS: Ways = { finish: 'finished', touch: 'yielded', abort: 'aborted', fail: 'failed' };

/**
 * `pause` is accepted only while `running`; in `confirming` it changes nothing.
 */
const WAYS: Readonly<Record<GhostRunState, Ways>> = {
  idle: { ...ENDS, start: 'starting' },
  starting: { ...ENDS, ready: 'running' },
  running: { ...ENDS, confirm_wait: 'confirming', pause: 'paused', loop: 'starting' },
  confirming: { ...ENDS, confirm_done: 'running' },
  paused: { ...ENDS, resume: 'running' },
  finished: {},
  yielded: {},
  aborted: {},
  failed: {},
};

export const TERMINAL_STATES: ReadonlySet<GhostRunState> = new Set([
  'finished',
  'yielded',
  'aborted',
  'failed',
]);

export function canTransition(state: GhostRunState, event: GhostRunEvent): boolean {
  return WAYS[state][event] !== undefined;
}

/** The same state where the event does not apply. */
export function transition(state: GhostRunState, event: GhostRunEvent): GhostRunState {
  return WAYS[state][event] ?? state;
}
