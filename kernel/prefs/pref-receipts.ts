import { textsNow } from '@/kernel/i18n/texts';
import { releaseKeepEcho, reportKeep, spendKeepEcho } from '@/kernel/storage/keep-echo';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Tells the user when the device does not keep the preference. */
export function keepPref(saved: Promise<boolean>): void {
  saved.then(
    (kept) => reportKeep(kept, 'pref'),
    () => undefined,
  );
}

export function showResetReceipt(kept: boolean): void {
  const { common, settings } = textsNow();
  if (kept) {
    releaseKeepEcho();
    showToast(settings.resetAllToast, { type: 'success' });
  } else {
    // This toast counts as the one notice for a whole run of failed writes.
    spendKeepEcho();
    showToast(common.prefNotKept, { type: 'warning' });
  }
}
