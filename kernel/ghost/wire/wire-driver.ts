/*
 * Turns messages to and from a page into promises and events. `hello` starts a run under a new id,
 * and requests are then numbered and wait in `pending` until a reply, their timer or the end of
 * the run settles them. A single subscription takes in what the page says, drops what belongs to
 * another run, and passes the rest to the greeting, the broadcasts or `settle`. After a reload,
 * `hello` has to come first again.
 */
import { createRunId } from '@/kernel/ghost/run/run-id';
import type { GhostReady, GhostWireDriver, GhostWireMode } from '@/kernel/ghost/run/run-types';
import {
  HANDSHAKE_TIMEOUT_MS,
  TYPE_CHAR_MS,
  WIRE_TIMEOUT_MS,
  WIRE_VERSION,
} from '@/kernel/ghost/script/limits';
import type { GhostStep } from '@/kernel/ghost/script/script-types';
import { isRecord } from '@/kernel/net/values';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { GhostError } from './ghost-error';
import {
  type GhostHello,
  type GhostRequest,
  type GhostWireMessage,
  type GhostWireTransport,
  parseWire,
  readActed,
  readReady,
  readRect,
} from './wire-messages';

/**
 * A page that starts to listen late misses the first greeting, so it is repeated until an answer
 * or the time limit.
 */
const HELLO_EVERY_MS = 350;

/**
 * The kind of reply each request waits for. A reply of another kind is ignored even if its number
 * fits.
 */
const REPLIES = {
  'ghost.resolve': 'ghost.rect',
  'ghost.act': 'ghost.acted',
  'ghost.snapshot': 'ghost.snapshotted',
  'ghost.read': 'ghost.value',
} as const;

export interface WireDriverConfig {
  transport: GhostWireTransport;
  reload?: (mode?: GhostWireMode) => Promise<void> | void;
  timeoutMs?: number;
  /**
   * The limit for the whole greeting with all its repeats, not for each one.
   */
  handshakeMs?: number;
  /**
   * An empty list is left out of the greeting, just like none.
   */
  hostCaps?: readonly string[];
  record?: boolean;
  onDispose?: () => void;
}

interface Pending {
  reply: string;
  timer: ReturnType<typeof setTimeout>;
  resolve: (message: GhostWireMessage) => void;
  reject: (error: GhostError) => void;
}

/** Controls one page. If the page doesn't answer, requests end after a time limit. */
export function createWireDriver(config: WireDriverConfig): GhostWireDriver {
  const { transport, timeoutMs = WIRE_TIMEOUT_MS, handshakeMs = HANDSHAKE_TIMEOUT_MS } = config;
  const outputs = createBroadcast<{ key: string; value: unknown }>();
  const touches = createBroadcast();
  const recorded = createBroadcast<GhostStep>();
  const pending = new Map<number, Pending>();
  // Empty while there is no run. Requests are then refused and incoming messages dropped.
  let runId = '';
  let counter = 0;
  let lastAccepted = 0;
  // Outlives a reload or dispose; only the next hello clears it.
  let lastReady: GhostReady | null = null;
  // Set only while a greeting is waiting for its answer.
  let endHello: ((ready: GhostReady | null) => void) | null = null;

  /** Ends everything that still belongs to the run, so that it can't affect the next one. */
  function endRun(reason: string) {
    for (const { timer, reject } of pending.values()) {
      clearTimeout(timer);
      // The callers' handlers run later, as microtasks, so they can't change the map during this
      // loop.
      reject(new GhostError('E_ABORTED', reason));
    }
    pending.clear();
    endHello?.(null);
    runId = '';
  }

  function hello(mode: GhostWireMode, id = createRunId('run')): Promise<GhostReady | null> {
    // Has to come before the new id is set, because it empties `runId`.
    endRun('rehandshake');
    runId = id;
    counter = 0;
    // Goes back together with the counter. If 5 were left here, the replies to requests 1 to 5 of
    // the new run would be dropped. As numbers repeat between runs, only the run id tells late
    // replies apart, so an id that is passed in should be a new one.
    lastAccepted = 0;
    lastReady = null;
    const { hostCaps, record } = config;
    const greeting: GhostHello = {
      t: 'ghost.hello',
      v: WIRE_VERSION,
      mode,
      ...(hostCaps?.length && { caps: hostCaps }),
      ...(record && { record }),
    };
    return new Promise((resolve) => {
      const greet = () => transport.send({ ...greeting, runId: id });
      const again = setInterval(greet, HELLO_EVERY_MS);
      const timer = setTimeout(() => endHello?.(null), handshakeMs);
      endHello = (ready) => {
        // Cleared first, so that a second "ready" only updates `lastReady`.
        endHello = null;
        clearInterval(again);
        clearTimeout(timer);
        resolve(ready);
      };
      // Sent last: a transport may answer at once, and `endHello` must be in place by then.
      greet();
    });
  }

  function request(body: GhostRequest, extraMs = 0): Promise<GhostWireMessage> {
    if (!runId) return Promise.reject(new GhostError('E_NO_RECEIVER', 'hello 尚未完成'));
    counter += 1;
    const seq = counter;
    const reply = REPLIES[body.t];
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => {
        pending.delete(seq);
        reject(new GhostError('E_WIRE_TIMEOUT', `${reply} 超时`, { seq }));
      }, timeoutMs + extraMs);
      // Noted before sending, since the reply may come while `send` is still running.
      pending.set(seq, { reply, timer, resolve, reject });
      transport.send({ ...body, runId, seq });
    });
  }

  // Replies count only in rising order. After the reply to 2, one to 1 is ignored, and request 1
  // ends by its timer. A missing number becomes NaN, which no request has.
  function settle(message: GhostWireMessage) {
    const seq = Number(message.seq);
    const asked = pending.get(seq);
    if (asked?.reply !== message.t || seq <= lastAccepted) return;
    lastAccepted = seq;
    pending.delete(seq);
    clearTimeout(asked.timer);
    asked.resolve(message);
  }

  const leave = transport.subscribe((raw) => {
    const message = parseWire(raw);
    if (!message || !runId || message.runId !== runId) return;
    const { t, key, value, step } = message;
    if (t === 'ghost.ready') {
      // Stored before the greeting ends, so that whoever awaited `hello` finds it here.
      lastReady = readReady(message);
      endHello?.(lastReady);
    } else if (t === 'ghost.output') {
      if (typeof key === 'string') outputs.emit({ key, value });
    } else if (t === 'ghost.touch') touches.emit();
    else if (t === 'ghost.recorded') {
      if (isStep(step)) recorded.emit(step);
    } else settle(message);
  });

  return {
    // A getter, because a plain property would keep the null from the time of creation.
    get lastReady() {
      return lastReady;
    },
    hello,
    resolve: (target) => request({ t: 'ghost.resolve', target }).then(readRect),
    act: (step, digest) =>
      request(
        { t: 'ghost.act', step, ...(digest !== undefined && { digest }) },
        typingTime(step),
      ).then(readActed),
    snapshot: () => request({ t: 'ghost.snapshot' }).then(({ snapshot }) => snapshot),
    read: (target) => request({ t: 'ghost.read', target }).then(({ value }) => value),
    async reload(mode) {
      // Requests end before the page goes away, as their replies could no longer come.
      endRun('reload');
      await config.reload?.(mode);
    },
    onOutput: (listener) => outputs.subscribe(({ key, value }) => listener(key, value)),
    // Wrapped in a new function, so that the same listener can subscribe more than once.
    onTouch: (listener) => touches.subscribe(() => listener()),
    onRecorded: (listener) => recorded.subscribe((step) => listener(step)),
    dispose() {
      endRun('dispose');
      // `hello` doesn't subscribe again, so the driver hears nothing from here on.
      leave();
      config.onDispose?.();
    },
  };
}

/**
 * Time added to the limit for typing. Texts by language add none, as it isn't known here which one
 * is typed.
 */
function typingTime({ op, text }: GhostStep): number {
  return op === 'type' && typeof text === 'string' ? text.length * TYPE_CHAR_MS : 0;
}

function isStep(value: unknown): value is GhostStep {
  return isRecord(value) && typeof value.op === 'string';
}
