import { PREF_SLOTS, PREFS, type PrefSlot, type PrefValues } from '@/kernel/prefs/pref-table';

/** The choices that a reset takes back. */
export function changedPrefs(values: PrefValues): PrefSlot[] {
  // An order of tabs is another list each time that it is read.
  return PREF_SLOTS.filter(
    (slot) => JSON.stringify(values[slot]) !== JSON.stringify(PREFS[slot].initial),
  );
}
