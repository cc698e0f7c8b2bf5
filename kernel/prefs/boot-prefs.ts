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
  /** The write tick from before the read. */
  since: number;
}

/** What holds by that read, whether it was chosen or not. */
export function prefIn<Slot extends PrefSlot>(prefs: BootPrefs, slot: Slot): PrefValues[Slot] {
  const { field, initial } = PREFS[slot];
  return (prefs[field] as PrefValues[Slot] | null) ?? initial;
}

export async function readPrefs(): Promise<PrefRead> {
  const since = prefWriteTick();
  return { since, prefs: await loadBootPrefs() };
}

/** After a change by another writer, who may have more to write: nothing is bundled of what is half done. */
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

/** What the start has read, where it is there by now and no choice has been made since. */
export function bootPrefsAtHand(): BootPrefs | null {
  return firstRead && firstRead.since === prefWriteTick() ? firstRead.prefs : null;
}

/** One value instead of eleven, where the last start has left it. Never fails. */
export async function loadBootPrefs(): Promise<BootPrefs> {
  const bundle = parseJson(await getKv(BOOT_PREFS_BUNDLE_KEY));
  if (!isRecord(bundle) || !bundle.appearanceMode) return gatherPrefs();
  // An older version may have left it: each member passes the check of its own key.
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
  // Defaults that only stand for a failed read would win over the user's own choices at every later start. And a
  // choice made meanwhile has already dropped the bundle; this one would bring the old value back.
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
