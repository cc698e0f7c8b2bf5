import type { GhostWireMode } from '@/kernel/ghost/run/run-types';
import { WIRE_VERSION } from '@/kernel/ghost/script/limits';
import { ALL_CORE_CAPS } from '@/kernel/ghost/script/operations';
import type { GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';
import { NEVER_TAP_SLOTS } from '@/kernel/ghost/script/slots';
import { performStep } from './act';
import { findSpot, rectOf } from './find-element';
import { readValue, slotsOf } from './read-element';
import { recordSteps } from './record';
import { createResults } from './results';
import { takeSnapshot } from './snapshot';
import { watchTouches } from './touch';

interface HostMessage {
  t: string;
  runId: string;
  seq?: number;
  v?: number;
  mode?: GhostWireMode;
  record?: boolean;
  target?: GhostTarget;
  step?: GhostStep;
}

interface Run {
  id: string;
  mode: GhostWireMode;
  isForeign: boolean;
  stop: AbortController;
  isWarned: boolean;
  tellResults: () => void;
  endRecording?: () => void;
  /** Requests are answered one by one, in their order. */
  last: Promise<void>;
}

interface GhostWindow {
  /** The receiver comes into most pages twice. */
  __ghostReceiver?: boolean;
  __ghostRecv?: (message: HostMessage) => void;
  __ghostPendingMessages?: HostMessage[];
  __GHOST_CONFIG__?: { mode?: GhostWireMode };
  ReactNativeWebView?: { postMessage(text: string): void };
}

const page = window as unknown as GhostWindow;
let run: Run | null = null;

if (!page.__ghostReceiver) {
  page.__ghostReceiver = true;
  page.__ghostRecv = receive;
  for (const message of page.__ghostPendingMessages?.splice(0) ?? []) receive(message);
  watchTouches(() => {
    // One report is enough: the host then ends the run, and nothing more is done here until it greets the page again.
    if (!run || run.stop.signal.aborted) return;
    run.stop.abort();
    post(run, 'ghost.touch');
  });
}

function receive(message: HostMessage): void {
  if (message.t === 'ghost.hello') {
    whenBuilt(() => greet(message));
    return;
  }
  const current = run;
  if (!current || current.id !== message.runId) return;
  current.last = current.last.then(() => answer(current, message)).catch(() => undefined);
}

/** The host repeats its greeting until it has heard the answer. */
function greet(hello: HostMessage): void {
  if (run?.id !== hello.runId) {
    run?.stop.abort();
    run?.endRecording?.();
    run = begin(hello);
  }
  const marked = [...document.querySelectorAll('[data-gt], [data-gt-slot]')];
  post(run, 'ghost.ready', {
    gtCount: marked.length,
    rv: WIRE_VERSION,
    caps: ALL_CORE_CAPS,
    slots: [...new Set(marked.flatMap(slotsOf))],
  });
}

function begin({ runId, mode, v, record }: HostMessage): Run {
  const next: Run = {
    id: runId,
    mode: mode ?? page.__GHOST_CONFIG__?.mode ?? 'demo',
    isForeign: v !== WIRE_VERSION,
    stop: new AbortController(),
    isWarned: false,
    tellResults: createResults((key, value) => post(next, 'ghost.output', { key, value })),
    endRecording: record
      ? recordSteps((step) => post(next, 'ghost.recorded', { step }))
      : undefined,
    last: Promise.resolve(),
  };
  return next;
}

async function answer(current: Run, { t, seq, target = {}, step }: HostMessage): Promise<void> {
  if (current !== run) return;
  if (t === 'ghost.resolve') {
    const rect = rectOf(target);
    if (NEVER_TAP_SLOTS.has(rect?.slot ?? '')) current.isWarned = true;
    post(current, 'ghost.rect', { seq, rect });
  } else if (t === 'ghost.act' && step) {
    post(current, 'ghost.acted', { seq, ...(await act(current, step)) });
  } else if (t === 'ghost.snapshot') {
    post(current, 'ghost.snapshotted', { seq, snapshot: takeSnapshot() });
  } else if (t === 'ghost.read') {
    const spot = findSpot(target);
    post(current, 'ghost.value', { seq, value: spot ? readValue(spot.element) : null });
  }
}

async function act(current: Run, step: GhostStep) {
  const { mode, isForeign, isWarned, stop } = current;
  if (isForeign) return { ok: false, code: 'E_VERSION_MISMATCH' };
  current.isWarned = false;
  try {
    if (stop.signal.aborted) throw new Error('stopped');
    const acted = await performStep(step, { mode, isWarned, stop: stop.signal });
    // What the step has led to is there after the page's next drawing.
    await new Promise((resolve) => setTimeout(resolve, 40));
    current.tellResults();
    return acted;
  } catch {
    return { ok: false, code: stop.signal.aborted ? 'E_YIELDED' : 'E_TARGET_NOT_FOUND' };
  }
}

function post({ id }: Run, t: string, fields: object = {}): void {
  page.ReactNativeWebView?.postMessage(JSON.stringify({ t, runId: id, ...fields }));
}

/** Waits until the page has been built, since there are no elements to find before. */
function whenBuilt(then: () => void): void {
  if (document.readyState !== 'loading') then();
  else document.addEventListener('DOMContentLoaded', then, { once: true });
}
