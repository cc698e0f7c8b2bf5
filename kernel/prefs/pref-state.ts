import { useEffect, useLayoutEffect, useState } from 'react';
import { getAppChannel } from '@/kernel/env/app-channel';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { resolveLocaleChoice } from '@/kernel/i18n/device-locales';
import { loadLanguage, readLanguage } from '@/kernel/i18n/language-files';
import { textsNow } from '@/kernel/i18n/texts';
import { type Session, sameSession } from '@/kernel/session/session-record';
import { readSession } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import type {
  LocaleChoice,
  LocaleSlice,
  RegionSlice,
  ShellSlice,
  ThemeSlice,
} from '@/kernel/signals/kernel-contexts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { bootPrefsAtHand, DEFAULT_PREFS, prefIn } from './boot-prefs';
import { isLocaleChoice, PREF_SLOTS, PREFS, type PrefSlot, type PrefValues } from './pref-table';
import { noteTouched } from './write-tick';

/** The setters for what the screens show. They store nothing: that is for the actions. */
export type PrefSlots = { readonly [Slot in PrefSlot]: (value: PrefValues[Slot]) => void };

interface ShownPrefs extends LocaleSlice, RegionSlice, ShellSlice, ThemeSlice {}

export interface KernelPrefState extends ShownPrefs {
  session: Session;
  slots: PrefSlots;
  applySession(session: Session): void;
}

type Show = (change: Partial<ShownPrefs>) => void;

let globalLocale: PrefSlots['locale'] | null = null;

/**
 * The live preferences, held by the kernel providers. Nothing waits for storage: what has not been read by the first
 * frame begins with its default.
 */
export function useKernelPrefState(): KernelPrefState {
  const [shown, setShown] = useState(firstShown);
  const [session, setSession] = useState(readSession);
  // Each read gives a new record of the session. If it says the same, nothing has to be drawn anew.
  const [applySession] = useState(() => (next: Session) => {
    setSession((held) => (sameSession(held, next) ? held : next));
  });
  const [slots] = useState(() =>
    createSlots((change) =>
      setShown((held) => (holds(held, change) ? held : { ...held, ...change })),
    ),
  );

  // Before the effects of the screens: the one that a link opened may set the language as it mounts.
  useLayoutEffect(() => {
    globalLocale = slots.locale;
    return () => {
      if (globalLocale === slots.locale) globalLocale = null;
    };
  }, [slots]);

  // The device may speak another language by then: the app lives on while its owner is in the system's settings.
  const followsDevice = shown.localeChoice === 'system';
  useEffect(() => {
    if (followsDevice) return subscribeForegroundReturn(() => slots.locale('system'));
  }, [followsDevice, slots]);

  return { ...shown, session, slots, applySession };
}

function firstShown(): ShownPrefs {
  const start = bootPrefsAtHand() ?? DEFAULT_PREFS;
  const members = PREF_SLOTS.map((slot) => [PREFS[slot].field, prefIn(start, slot)]);
  return {
    ...Object.fromEntries(members),
    localeChoice: prefIn(start, 'locale'),
    locale: resolveLocaleChoice(start.locale),
    appChannel: getAppChannel(),
  };
}

function createSlots(show: Show): PrefSlots {
  const plain = PREF_SLOTS.map((slot) => [
    slot,
    (value: unknown) => show({ [PREFS[slot].field]: value }),
  ]);
  return {
    ...Object.fromEntries(plain),
    locale: localeSlot(show),
    // Where no channel is chosen, the build's own one shows.
    channel: () => show({ appChannel: getAppChannel() }),
  };
}

/**
 * Whether a change is shown already. Compared by content: each read gives a new list of tabs, and the same order must
 * not redraw the tab bar.
 */
function holds(shown: ShownPrefs, change: Partial<ShownPrefs>): boolean {
  return JSON.stringify({ ...shown, ...change }) === JSON.stringify(shown);
}

/**
 * The choice shows at once. Where the texts of a language must be fetched first, the screens keep theirs until they are
 * there: without a connection that may be the next start.
 */
function localeSlot(show: Show): PrefSlots['locale'] {
  let wanted: LocaleChoice;
  return (choice) => {
    wanted = choice;
    show({ localeChoice: choice });
    const locale = resolveLocaleChoice(choice);
    const change = () => {
      // Set before the screens are drawn anew, so that a toast about the change has the new language.
      setActiveLocale(locale);
      show({ locale });
    };
    const arrive = () => {
      if (choice !== wanted) return;
      if (locale !== 'en' && !readLanguage(locale)) {
        showToast(textsNow().common.unreachedTitle, { type: 'error' });
      } else change();
    };
    const loading = loadLanguage(locale);
    if (loading) void loading.then(arrive);
    else change();
  };
}

/** For links, which stand outside the screens and store the choice themselves. Anything but a choice is ignored. */
export function dispatchGlobalLocale(choice: string): void {
  if (!globalLocale || !isLocaleChoice(choice)) return;
  noteTouched('locale');
  globalLocale(choice);
}
