/*
 * Removes the stored settings together with their bundle, and tells listeners only after the
 * removals have ended, so that none reads the keys halfway.
 */
import { announceKvChange } from '@/kernel/storage/kv-change';
import { dropKvSoon } from '@/kernel/storage/kv-soon';
import { deleteKv } from '@/kernel/storage/kv-store';
import { BOOT_PREFS_BUNDLE_KEY } from './pref-storage';
import { LOCAL_SETTING_KEYS } from './pref-table';
import { TODAY_CAPTURE_KEY } from './today-capture';

const CLEARED_KEYS = [...LOCAL_SETTING_KEYS, TODAY_CAPTURE_KEY];

/** Resolves to whether the device kept every removal. */
export async function clearAllLocalSettings(): Promise<boolean> {
  dropKvSoon(CLEARED_KEYS);
  const kept = await Promise.all([...CLEARED_KEYS, BOOT_PREFS_BUNDLE_KEY].map(deleteKv));
  announceKvChange(CLEARED_KEYS);
  // One removal that fails makes this false, though the others stay done.
  return kept.every(Boolean);
}
