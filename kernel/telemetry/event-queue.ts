/*
 * Collects product events in memory and posts them in batches, by timer or as soon as a batch is
 * full. When the app leaves the foreground, the queue moves to storage on the device; a return or
 * an account change brings it back, if a user is signed in. The state is shared by the whole
 * module: `sending` allows one post at a time, `taking` one read of the stored events.
 */
import { EVENTS_BATCH_MAX, postProductEvents } from '@/kernel/bff/product-events';
import { isSignedInSession } from '@/kernel/session/session-record';
import { readSession, subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundLeave, subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { deviceIsOffline, subscribeOnlineReturn } from '@/kernel/signals/online';
import { parkProductEvents, takeParkedEvents } from './parked-events';
import { type ProductEvent, type TrackProps, toProductEvent } from './product-event';

const MOST_QUEUED = 60;
const FLUSH_DELAY_MS = 4000;

let queue: ProductEvent[] = [];
let flushTimer: ReturnType<typeof setTimeout> | undefined;
let sending = false;
let taking = false;
let bound = false;
let away = false;

export function emitTelemetryEvent(name: string, props?: TrackProps): void {
  const event = toProductEvent(name, props);
  if (!event) return;
  if (!bound) bindParkedTelemetry();
  // Beyond 60 events, the oldest are dropped.
  queue = [...queue, event].slice(-MOST_QUEUED);
  // The leave signal has already passed, so an event that arrives in the background must be parked
  // right away.
  if (away) {
    parkQueue();
  } else if (queue.length >= EVENTS_BATCH_MAX) {
    disarmFlush();
    void flushTelemetry();
  } else {
    armFlush();
  }
}

/** Sends the oldest events. Whatever comes of it, they are not tried again. */
export async function flushTelemetry(): Promise<void> {
  if (sending || queue.length === 0 || deviceIsOffline()) return;
  sending = true;
  // Cut off before the wait: events that arrive during the post join the rest and can't push out
  // or repeat what is being sent.
  const batch = queue.slice(0, EVENTS_BATCH_MAX);
  queue = queue.slice(EVENTS_BATCH_MAX);
  await postProductEvents(batch);
  sending = false;
  // Picks up what is left or came meanwhile, since `armFlush` does nothing during a post. With 45
  // events queued, the batches are 20, 20 and 5.
  armFlush();
}

/** From now on, events are stored when the user leaves the app, and taken back on the return. */
export function bindParkedTelemetry(): void {
  if (bound) return;
  bound = true;
  subscribeForegroundLeave(() => {
    away = true;
    parkQueue();
  });
  subscribeForegroundReturn(() => {
    away = false;
    takeParkedBack();
  });
  subscribeAccountChange(takeParkedBack);
  // No timer is armed while offline, so waiting events need this signal to get moving again.
  subscribeOnlineReturn(armFlush);
  takeParkedBack();
}

export function resetTelemetryQueue(): void {
  disarmFlush();
  queue = [];
}

/** A burst shares the timer that its first event armed. */
function armFlush(): void {
  if (flushTimer || sending || queue.length === 0 || deviceIsOffline()) return;
  flushTimer = setTimeout(() => {
    flushTimer = undefined;
    void flushTelemetry();
  }, FLUSH_DELAY_MS);
}

function disarmFlush(): void {
  clearTimeout(flushTimer);
  flushTimer = undefined;
}

function parkQueue(): void {
  // Emptying the queue assigns a new array, so this one keeps its events.
  const leaving = queue;
  resetTelemetryQueue();
  void parkProductEvents(leaving);
}

function takeParkedBack(): void {
  if (taking || !isSignedInSession(readSession())) return;
  taking = true;
  void takeParkedEvents().then((events) => {
    taking = false;
    // Parked events are older and go first, so they are also the first to be cut: 50 parked and 20
    // queued lose the 10 oldest parked ones.
    queue = [...events, ...queue].slice(-MOST_QUEUED);
    // The app may have left while the device was reading.
    if (away) parkQueue();
    else armFlush();
  });
}
