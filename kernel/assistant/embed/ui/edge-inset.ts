/** A host's safe areas, in points. The kit reads none by itself. */
export interface AssistantInsets {
  bottom?: number;
  left?: number;
  right?: number;
}

/** A distance from an edge of the screen, with the inset that the host has named for it. */
export function edgeInset(base: number, inset?: number): number {
  return inset !== undefined && Number.isFinite(inset) && inset > 0 ? base + inset : base;
}
