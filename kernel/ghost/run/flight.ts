/*
 * Works out the pointer's way from one point to another: where it lands, how long the flight
 * takes, and a curved path with an eased pace. The functions keep no state.
 */
import {
  FLIGHT_ARC_RATIO,
  FLIGHT_MAX_MS,
  FLIGHT_MIN_MS,
  FLIGHT_MS_PER_UNIT,
} from '@/kernel/ghost/script/limits';
import type { GhostPoint } from '@/kernel/ghost/script/script-types';
import type { GhostRect } from './run-types';

export function rectCenter({ x, y, w, h }: GhostRect): GhostPoint {
  return { x: x + w / 2, y: y + h / 2 };
}

export function distance(a: GhostPoint, b: GhostPoint): number {
  return Math.hypot(b.x - a.x, b.y - a.y);
}

export function flightDuration(from: GhostPoint, to: GhostPoint, reducedMotion = false): number {
  if (reducedMotion) return 0;
  // Even a distance of 0 takes FLIGHT_MIN_MS.
  const ms = Math.round(distance(from, to) * FLIGHT_MS_PER_UNIT + FLIGHT_MIN_MS);
  return Math.min(ms, FLIGHT_MAX_MS);
}

export function arcControlPoint(a: GhostPoint, b: GhostPoint): GhostPoint {
  // Lies beside the middle of the line, at a right angle to it: from (0, 0) to (1, 0) it is (0.5,
  // FLIGHT_ARC_RATIO). The curve itself bends half as far.
  return {
    x: (a.x + b.x) / 2 - (b.y - a.y) * FLIGHT_ARC_RATIO,
    y: (a.y + b.y) / 2 + (b.x - a.x) * FLIGHT_ARC_RATIO,
  };
}

export function arcPoint(a: GhostPoint, b: GhostPoint, t: number): GhostPoint {
  const bend = arcControlPoint(a, b);
  const on = (axis: 'x' | 'y') =>
    (1 - t) ** 2 * a[axis] + 2 * (1 - t) * t * bend[axis] + t ** 2 * b[axis];
  return { x: on('x'), y: on('y') };
}

/**
 * Slow at both ends: 0.25 gives 0.0625 and 0.75 gives 0.9375. The halves meet at 0.5.
 */
export function easeInOut(t: number): number {
  return t < 0.5 ? 4 * t ** 3 : 1 - (2 - 2 * t) ** 3 / 2;
}

/** The centre, or with a jitter a place near it, as a finger would. */
export function landingPoint(rect: GhostRect, jitter = 0, random = Math.random): GhostPoint {
  const { x, y } = rectCenter(rect);
  if (jitter <= 0) return { x, y };
  return { x: x + (random() - 0.5) * 2 * jitter, y: y + (random() - 0.5) * 2 * jitter };
}
