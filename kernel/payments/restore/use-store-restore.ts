import { useEffect, useEffectEvent, useState } from 'react';
import { useSession } from '@/kernel/hooks';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { textsNow } from '@/kernel/i18n/texts';
import { useTexts } from '@/kernel/i18n/use-texts';
import { payHere } from '@/kernel/payments/store/can-pay-here';
import { type StoreErrand, useStoreErrand } from '@/kernel/payments/store/store-line';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { armRestoreForSignIn, takeArmedRestore } from './armed-restore';
import { restoreReportToast, restoreReportToastType } from './restore-report';
import { runStoreRestore } from './run-restore';

interface StoreRestore {
  /** Without the phone's store there is nothing to restore from. */
  canRestore: boolean;
  /** What a button for it says. */
  label: string;
  /** Something is being done with the store, here or elsewhere. */
  busy: boolean;
  disabled: boolean;
  restore(): void;
}

interface StoreRestoreOptions {
  disabled: boolean;
  /** Opens the sign-in. */
  onNeedSignIn: () => void;
}

/** Brings back what was bought in the phone's store. After a sign-in that it asked for, it goes on at the same place. */
export function useStoreRestore(
  place: string,
  { disabled, onNeedSignIn }: StoreRestoreOptions,
): StoreRestore {
  const { settings } = useTexts();
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const { restore: canRestore } = useValue(payHere);
  const session = useSession();
  const errand = useStoreErrand();
  const [running, setRunning] = useState(false);
  const isOff = disabled || running || errand !== null;

  async function restore(startedWith: string) {
    setRunning(true);
    showToast(startedWith);
    const report = await runStoreRestore();
    showToast(restoreReportToast(report, activeLocale()), { type: restoreReportToastType(report) });
    setRunning(false);
    if (report.report !== 'needs-account') return;
    armRestoreForSignIn(place);
    onNeedSignIn();
  }

  const goOn = useEffectEvent(() => {
    if (takeArmedRestore(place)) void restore(textsNow().settings.restoreResumed);
  });
  const token = session.kind === 'signed-in' ? session.token : null;
  useEffect(() => {
    if (canRestore && token && !isOff) goOn();
  }, [canRestore, token, isOff]);

  const working: Record<StoreErrand, string> = {
    restore: settings.restoreWorking,
    checkout: pay.btnProcessing,
  };
  const at = running ? 'restore' : errand;
  return {
    canRestore,
    label: at ? working[at] : settings.restorePurchases,
    busy: at !== null,
    disabled: isOff,
    restore: () => void restore(settings.restoreWorking),
  };
}
