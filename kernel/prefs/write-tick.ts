import { PREF_SLOTS, type PrefSlot } from './pref-table';

let tick = 0;
const touched = new Map<PrefSlot, number>();

/** Counts the user's changes. Taken before a read, it tells afterwards which of them the read has missed. */
export function prefWriteTick(): number {
  return tick;
}

export function noteTouched(slot: PrefSlot): void {
  tick += 1;
  touched.set(slot, tick);
}

export function noteAllTouched(): void {
  PREF_SLOTS.forEach(noteTouched);
}

export function touchedSince(slot: PrefSlot, since: number): boolean {
  return (touched.get(slot) ?? 0) > since;
}
