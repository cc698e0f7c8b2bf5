import { type PrefRead, prefIn } from './boot-prefs';
import type { PrefSlots } from './pref-state';
import { PREF_SLOTS, PREFS, type PrefSlot, type PrefValues } from './pref-table';
import { touchedSince } from './write-tick';

/** Brings a choice to the screens, and to what follows it without being drawn. */
export function showPref<Slot extends PrefSlot>(
  slot: Slot,
  value: PrefValues[Slot],
  slots: PrefSlots,
): void {
  PREFS[slot].follow?.(value);
  slots[slot](value);
}

/** Brings stored preferences to the screens, but for those that the user has changed since they were read. */
export function applyPrefs({ prefs, since }: PrefRead, slots: PrefSlots): void {
  for (const slot of PREF_SLOTS) {
    if (!touchedSince(slot, since)) showPref(slot, prefIn(prefs, slot), slots);
  }
}
