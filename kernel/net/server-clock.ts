import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import { createRequestId } from './request-ids';

/** A moment that outlives the app. A device's clock can be set at any time, and the app's own timer ends with it. */
export interface Moment {
  /** By the device's clock. */
  at: number;
  /** By the timer, which counts within one span. */
  span?: string;
  timer?: number;
  /** By the server's clock, where that was known. */
  server?: number;
}

/** Two readings are never exact to the millisecond. */
export const INEXACT_MS = 2000;

/** The time in which the timer can be relied on. `ahead` is the server's clock minus the timer. */
let span: { id: string; at: number; timer: number; ahead: number | null } | null = null;

export function momentNow(): Moment {
  const { id, ahead } = presentSpan();
  const timer = performance.now();
  return { at: Date.now(), span: id, timer, ...(ahead !== null && { server: timer + ahead }) };
}

/** Each answer that bears the server's time says what its clock shows. */
export function noteServerTime(time: string): void {
  const server = Date.parse(time);
  if (!Number.isNaN(server)) presentSpan().ahead = server - performance.now();
}

/** Milliseconds since then. A clock that was set back beyond it can't tell, but the server's may; else it was long ago. */
export function msSinceMoment({ at, span: id, timer = 0, server }: Moment): number {
  const { id: present, ahead } = presentSpan();
  if (id === present) return performance.now() - timer;
  if (Date.now() >= at) return Date.now() - at;
  const isKnown = server !== undefined && ahead !== null;
  return isKnown ? performance.now() + ahead - server : Number.POSITIVE_INFINITY;
}

/** What the server's clock showed at that moment; null where that was never known. */
export function serverTimeAt({ span: id, timer = 0, server }: Moment): number | null {
  const { id: present, ahead } = presentSpan();
  return id === present && ahead !== null ? timer + ahead : (server ?? null);
}

function presentSpan() {
  follow();
  span ??= { id: createRequestId(), at: Date.now(), timer: performance.now(), ahead: null };
  return span;
}

/** A phone that sleeps stops the timer, and while nobody looks the clock may be set: then another span begins. */
const follow = createOnce(() =>
  subscribeForegroundReturn(() => {
    const { at, timer } = span ?? { at: 0, timer: 0 };
    const isSteady = Math.abs(Date.now() - at - (performance.now() - timer)) <= INEXACT_MS;
    if (!isSteady) span = null;
  }),
);
