interface MergeOptions {
  /** False: of a record that both lists hold, the one in `base` stays. */
  preferOverlay?: boolean;
}

/** Each record of both lists once: those of `base` in their places, then what only `overlay` has. */
export function mergeById<T extends { id: string }>(
  base: readonly T[],
  overlay: readonly T[],
  { preferOverlay = true }: MergeOptions = {},
): T[] {
  const merged = new Map<string, T>();
  for (const record of base) if (!merged.has(record.id)) merged.set(record.id, record);
  for (const record of overlay) {
    if (preferOverlay || !merged.has(record.id)) merged.set(record.id, record);
  }
  return [...merged.values()];
}
