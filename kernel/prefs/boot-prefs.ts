import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import type {
  LocaleChoice,
  RegionSlice,
  ShellSlice,
  ThemeSlice,
} from '@/kernel/signals/kernel-contexts';
import type { AppChannel, TabBarStyle, TabOrbGlyph } from '@/kernel/signals/pref-types';
import { createOnce } from '@/kernel/signals/single-flight';
import { subscribeKvChange } from '@/kernel/storage/kv-change';
import { getKv, readKv, setKv } from '@/kernel/storage/kv-store';
import { BOOT_PREFS_BUNDLE_KEY, bootBundleDrops } from './pref-storage';
import {
  LOCAL_SETTING_KEYS,
  PREF_SLOTS,
  PREFS,
  type PrefSlot,
  type PrefValues,
} from './pref-table';
import { prefWriteTick } from './write-tick';

type Slices = RegionSlice & ShellSlice & ThemeSlice;

/** Null stands for what was never chosen. */
export interface BootPrefs extends Omit<Slices, 'tabBarStyle' | 'tabOrbGlyph' | 'appChannel'> {
  locale: LocaleChoice | null;
  tabBarStyle: TabBarStyle | null;
  tabOrbGlyph: TabOrbGlyph | null;
  appChannel: AppChannel | null;
}

export const DEFAULT_PREFS: Readonly<BootPrefs> = prefsFrom(() => null);

export interface PrefRead {
  prefs: BootPrefs;
  /** The count of the user's changes before this read, which tells later what the read has missed. */
  since: number;
}

/** The value of one preference in that read: the user's choice, else the default. */
export function prefIn<Slot extends PrefSlot>(prefs: BootPrefs, slot: Slot): PrefValues[Slot] {
  const { field, initial } = PREFS[slot];
  return (prefs[field] as PrefValues[Slot] | null) ?? initial;
}

export async function readPrefs(): Promise<PrefRead> {
  const since = prefWriteTick();
  return { since, prefs: await loadBootPrefs() };
}

/**
 * Reads after a change by another tab or a reset. That may still be writing, so nothing half done is stored as the
 * bundle.
 */
export async function followPrefs(): Promise<PrefRead> {
  const since = prefWriteTick();
  return { since, prefs: await gatherPrefs(false) };
}

let firstRead: PrefRead | null = null;

/** The read that the app starts with; every caller gets the same one. */
export const firstBootPrefs = createOnce(async (): Promise<PrefRead> => {
  firstRead = await readPrefs();
  return firstRead;
});

/** The preferences that the start has read. Null before they are there, and once the user has changed one. */
export function bootPrefsAtHand(): BootPrefs | null {
  return firstRead && firstRead.since === prefWriteTick() ? firstRead.prefs : null;
}

/** Reads one bundled value instead of each preference, where the last start has left a bundle. Never fails. */
export async function loadBootPrefs(): Promise<BootPrefs> {
  const bundle = parseJson(await getKv(BOOT_PREFS_BUNDLE_KEY));
  if (!isRecord(bundle) || !bundle.appearanceMode) return gatherPrefs();
  // An older version may have written the bundle, so each member is checked by the rule of its preference.
  return prefsFrom((slot) => bundle[PREFS[slot].field]);
}

export async function saveBootPrefsBundle(prefs: BootPrefs): Promise<void> {
  await setKv(BOOT_PREFS_BUNDLE_KEY, JSON.stringify(prefs));
}

/** Hears when stored preferences changed without their actions: after a reset. */
export function subscribePrefsCrossTab(listener: () => void): () => void {
  return subscribeKvChange(LOCAL_SETTING_KEYS, () => listener());
}

async function gatherPrefs(bundles = true): Promise<BootPrefs> {
  const since = bootBundleDrops();
  const reads = await Promise.all(LOCAL_SETTING_KEYS.map(readKv));
  const prefs = prefsFrom((slot) => reads[PREF_SLOTS.indexOf(slot)]?.text);
  // No bundle is stored after a failed read: its defaults would win over the user's own choices at every later start.
  // Nor after a choice made meanwhile, which has already dropped the bundle: this one would bring the old value back.
  if (bundles && !reads.some(({ failed }) => failed) && bootBundleDrops() === since) {
    void saveBootPrefsBundle(prefs);
  }
  return prefs;
}

function prefsFrom(held: (slot: PrefSlot) => unknown): BootPrefs {
  const members = PREF_SLOTS.map((slot) => {
    const { field, initial, mayBeOpen, read } = PREFS[slot];
    return [field, read(held(slot)) ?? (mayBeOpen ? null : initial)];
  });
  return Object.fromEntries(members);
}
