import { createBroadcast } from '@/kernel/signals/broadcast';
import { msSince } from '@/kernel/signals/elapsed';

type StageEvent = 'taken' | 'left' | 'cleared';

/** A newcomer on a free stage never shows sooner than this after the last surface left. */
export const HAND_OFF_MS = 32;
/** A newcomer that displaces a surface waits this long, so that the old one can play its exit. */
export const SURFACE_EXIT_MS = 240;
/** The longest a host that swaps surfaces waits for the old one to report the end of its exit. */
export const SURFACE_EXIT_FALLBACK_MS = 460;
const ROUTE_CHANGE_GRACE_MS = 1200;

const events = createBroadcast<StageEvent>();
const routes = createBroadcast<string | undefined>();
const closers = new Map<string, () => void>();

let occupant: string | null = null;
let handOff: { timer: ReturnType<typeof setTimeout>; show: () => void } | null = null;
let leftAt = 0;
/** The route changes that are still to come, the oldest first: when each was announced, and where it leads if known. */
let expectedChanges: { at: number; path: string | null }[] = [];

/** Brings a surface to the front, the only one there: whoever held the stage is asked to close. */
export function takeStage(id: string, show: () => void): void {
  const previous = occupant;
  occupant = id;
  events.emit('taken');
  // A listener may have sent the newcomer away again.
  if (occupant !== id) return;

  if (handOff) handOff.show = show;
  else showAfter(waitAfter(previous, id), show);
  // Last, since a surface that closes may open another one.
  if (previous !== id) closeSurface(previous);
}

export function leaveStage(id: string): void {
  if (occupant === id) emptyStage('left');
}

/** Sends away whatever is in front, a newcomer that still waits for its turn too. */
export function clearStage(): void {
  const former = occupant;
  if (former === null) return;
  emptyStage('cleared');
  closeSurface(former);
}

/** How a surface is told to hide when another one comes or the screen changes. */
export function bindStageCloser(id: string, close: () => void): void {
  closers.set(id, close);
}

export function unbindStageCloser(id: string): void {
  closers.delete(id);
}

export function stageIsFree(): boolean {
  return occupant === null;
}

/** Also names a newcomer that waits to be shown. */
export function stageOccupant(): string | null {
  return occupant;
}

export const subscribeStage = events.subscribe;
/** Hears the path of each screen that comes, for whoever still waits for what it is to show. */
export const subscribeRouteChange = routes.subscribe;

/** Announces a route change, so that a surface opened right after it stays. */
export function expectRouteChange(path: string | null = null): void {
  expectedChanges.push({ at: Date.now(), path });
}

/** Another screen was asked for after that time, and comes any moment. What is opened now will stand over that one. */
export function isRouteChangeDue(since = 0): boolean {
  return expectedChanges.some((change) => change.at > since && isDue(change));
}

/**
 * Called on each route change: closes what is in front, unless the change was announced. Each announcement covers one
 * change: the one that arrives at its path, however late, or else the next one, if it comes soon. A slow device may
 * draw the first of several screens long after the last one was asked for.
 */
export function clearStageOnRouteChange(path?: string): void {
  routes.emit(path);
  const arrived = expectedChanges.findIndex((change) => change.path === path);
  const next = expectedChanges.findIndex(isDue);
  const spared = arrived < 0 ? next : arrived;
  expectedChanges = spared < 0 ? [] : expectedChanges.slice(spared + 1);
  if (spared < 0) clearStage();
}

/** For a surface that opens the next one itself: far quicker than having it displaced. */
export function closeThenOpen(close: () => void, open: () => void): void {
  close();
  setTimeout(open, HAND_OFF_MS);
}

function isDue({ at }: { at: number }): boolean {
  return msSince(at) < ROUTE_CHANGE_GRACE_MS;
}

function waitAfter(previous: string | null, id: string): number {
  if (previous === id) return 0;
  return previous === null ? HAND_OFF_MS - msSince(leftAt) : SURFACE_EXIT_MS;
}

function showAfter(wait: number, show: () => void): void {
  if (wait <= 0) {
    show();
    return;
  }
  const timer = setTimeout(() => {
    const due = handOff?.show;
    handOff = null;
    due?.();
  }, wait);
  handOff = { timer, show };
}

function emptyStage(event: StageEvent): void {
  if (handOff) clearTimeout(handOff.timer);
  handOff = null;
  occupant = null;
  leftAt = Date.now();
  events.emit(event);
}

function closeSurface(id: string | null): void {
  if (id !== null) closers.get(id)?.();
}
