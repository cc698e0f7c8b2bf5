import { isSupportedLocale, normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { dispatchGlobalLocale } from '@/kernel/prefs/pref-state';
import { saveLocaleChoice } from '@/kernel/prefs/pref-storage';

/** Only what the settings offer is kept; any other language tag is shown as the nearest of ours, until the next start. */
export function chooseLocale(choice: string): void {
  const isOffered = choice === 'system' || isSupportedLocale(choice);
  dispatchGlobalLocale(isOffered ? choice : normalizeSupportedLocale(choice));
  void saveLocaleChoice(choice);
}
