import type { Session } from '@/kernel/session/session-record';

/** How the load of one part of Today fares. "unreached": it could not be asked, or did not answer. */
export type Probe<T> =
  { phase: 'pending' } | { phase: 'settled'; data: T } | { phase: 'unreached' };

/** What a part of Today shows. */
export type SurfaceKind = 'loading' | 'live' | 'empty' | 'unreached' | 'showcase';

type Viewer = Pick<Session, 'kind'> | typeof SURFACE_VIEWER_UNSETTLED | boolean;

/** Before it is known who looks. */
export const SURFACE_VIEWER_UNSETTLED = { kind: 'unsettled' } as const;

export const pendingProbe: Probe<never> = { phase: 'pending' };
export const unreachedProbe: Probe<never> = { phase: 'unreached' };

export function settledProbe<T>(data: T): Probe<T> {
  return { phase: 'settled', data };
}

export function probeData<T>(probe: Probe<T>): T | null {
  return probe.phase === 'settled' ? probe.data : null;
}

export function hasSurfaceContent(value: unknown): boolean {
  if (Array.isArray(value)) return value.length > 0;
  return typeof value === 'string' ? value.trim() !== '' : value != null;
}

/** A guest sees samples wherever there is nothing real. */
export function surfaceFor(viewer: Viewer, probe: Probe<unknown>): SurfaceKind {
  if (hasSurfaceContent(probeData(probe))) return 'live';
  const kind = typeof viewer === 'boolean' ? (viewer ? 'signed-in' : 'guest') : viewer.kind;
  if (kind === 'guest') return 'showcase';
  if (kind === 'unsettled' || probe.phase === 'pending') return 'loading';
  return probe.phase === 'settled' ? 'empty' : 'unreached';
}

export function surfaceRowsFor<Row>(
  viewer: Viewer,
  showcase: readonly Row[],
  probe: Probe<readonly Row[]>,
): { kind: SurfaceKind; rows: readonly Row[] } {
  const kind = surfaceFor(viewer, probe);
  const rows = kind === 'live' ? (probeData(probe) ?? []) : kind === 'showcase' ? showcase : [];
  return { kind, rows };
}
