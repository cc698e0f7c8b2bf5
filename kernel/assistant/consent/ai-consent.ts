import { useEffect } from 'react';
import { createCell } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { useValue } from '@/kernel/signals/use-value';
import { getKv, setKv } from '@/kernel/storage/kv-store';

// Whether what the user writes may go to the AI service. One answer for the device; it stands until somebody refuses.

const CONSENT_KEY = 'ai_privacy_consent_v1';

/** Null until it has been read. */
const consent = createCell<boolean | null>(null);

const readConsent = createSingleFlight(async () => {
  const stored = await getKv(CONSENT_KEY);
  // An answer that was given meanwhile is newer.
  if (consent.get() === null) consent.set(stored !== 'false');
});

export async function getAiPrivacyConsented(): Promise<boolean> {
  if (consent.get() === null) await readConsent();
  return isAiPrivacyConsentedSync();
}

/**
 * Also true before the stored answer has been read. So before sending anything, wait for `getAiPrivacyConsented`
 * instead.
 */
export function isAiPrivacyConsentedSync(): boolean {
  return consent.get() !== false;
}

export async function setAiPrivacyConsented(consented: boolean): Promise<void> {
  consent.set(consented);
  await setKv(CONSENT_KEY, String(consented));
}

export function useAiPrivacyConsent() {
  const held = useValue(consent);
  useEffect(() => void getAiPrivacyConsented(), []);
  return {
    consented: held !== false,
    loading: held === null,
    grantConsent: () => setAiPrivacyConsented(true),
  };
}
