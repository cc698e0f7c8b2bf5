import { useEffect } from 'react';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { bootModules } from '@/kernel/modules/module-boot';
import { applyPrefs } from '@/kernel/prefs/apply-prefs';
import {
  firstBootPrefs,
  followPrefs,
  type PrefRead,
  readPrefs,
  subscribePrefsCrossTab,
} from '@/kernel/prefs/boot-prefs';
import type { KernelPrefState } from '@/kernel/prefs/pref-state';
import { prefWriteTick } from '@/kernel/prefs/write-tick';
import { readSession, subscribeSession } from '@/kernel/session/session-store';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { flushKvSoon } from '@/kernel/storage/kv-soon';
import { bootSession } from './session-boot';
import { markPrefsRestored } from './splash';

type BootInput = Pick<KernelPrefState, 'locale' | 'slots' | 'applySession'>;

/** Hands the session and the preferences that the start has read to the screens. */
export function useKernelBoot({ locale, slots, applySession }: BootInput): void {
  useEffect(() => setActiveLocale(locale), [locale]);

  useEffect(() => subscribeSession(applySession), [applySession]);

  useEffect(() => {
    // Reads the session again: `bootSession` resolves to the one of the app's start, which is old when the root mounts
    // anew.
    const applyCurrent = () => applySession(readSession());
    bootSession().then(applyCurrent, applyCurrent);
  }, [applySession]);

  useEffect(() => {
    let mounted = true;
    readForMount()
      .then((read) => {
        if (mounted) applyPrefs(read, slots);
      })
      .catch(() => undefined)
      .finally(markPrefsRestored);
    return () => {
      mounted = false;
    };
  }, [slots]);

  useEffect(() => runWhenIdle(() => void bootModules()), []);

  useEffect(() => {
    let mounted = true;
    let unsubscribe: (() => void) | undefined;
    const reload = () => {
      followPrefs().then(
        (read) => {
          if (mounted) applyPrefs(read, slots);
        },
        () => undefined,
      );
    };
    const cancel = runWhenIdle(() => {
      unsubscribe = subscribePrefsCrossTab(reload);
    });
    return () => {
      mounted = false;
      cancel();
      unsubscribe?.();
    };
  }, [slots]);

  useEffect(() => () => void flushKvSoon(), []);
}

/** A root that mounts anew begins with the defaults. Choices made since the app's start are only in the store. */
async function readForMount(): Promise<PrefRead> {
  const tick = prefWriteTick();
  const first = await firstBootPrefs();
  return tick > first.since ? readPrefs() : first;
}
