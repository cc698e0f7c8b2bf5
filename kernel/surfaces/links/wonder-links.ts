import { navigateScreen } from '@/kernel/nav/go-screen';
import { createParkedIntent } from '@/kernel/nav/parked-intent';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';

const WONDER_SEGMENTS = ['today', 'featured', 'play', 'board', 'buzz'] as const;
export type WonderSegment = (typeof WONDER_SEGMENTS)[number];

const requests = createParkedIntent<WonderSegment>();
/** What the mounted Wonder screen can show now. */
let offered: readonly WonderSegment[] = [];

export function keepWonderSegmentId(text: string | null | undefined): WonderSegment | null {
  const id = text?.trim();
  return WONDER_SEGMENTS.find((segment) => segment === id) ?? null;
}

export function readWonderSegmentParam(value: RouteParam): WonderSegment | null {
  return keepWonderSegmentId(firstParam(value));
}

export function openWonderHome(): void {
  navigateScreen('/wonder');
}

/** Whether the Wonder screen is there and can show the segment now. */
export function wonderSegmentReady(segment: WonderSegment): boolean {
  return offered.includes(segment);
}

/** False, and nothing happens, when the screen can't show it now. */
export function deliverWonderSegment(segment: WonderSegment): boolean {
  const isReady = wonderSegmentReady(segment);
  if (isReady) requests.deliver(segment);
  return isReady;
}

/** A segment that the screen doesn't offer yet waits for the next one that mounts. */
export function openWonderSegment(segment: WonderSegment): void {
  if (!deliverWonderSegment(segment)) requests.park(segment);
  navigateScreen(`/wonder?segment=${segment}`);
}

/** Called by the Wonder screen whenever its segments change, and with none when it goes. */
export function publishWonderSegments(segments: readonly WonderSegment[]): void {
  offered = segments;
}

/** The segment that was asked for shortly before the screen mounted, once. */
export function consumePendingWonderSegment(): WonderSegment | null {
  return requests.take();
}

export function subscribeWonderSegment(listener: (segment: WonderSegment) => void): () => void {
  return requests.subscribe(listener);
}
