/*
 * Swedish texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The closing "den" in the offline notice stands for "appen"; connectingSecure reports a failure.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Laddar appen',
  loadingCachedTitle: 'Öppnar appen',
  loadingAssetsSub: 'Det tar bara ett ögonblick',
  connectingSecure: 'Det gick inte att nå appen',
  urlNotAllowed: 'Adressen kan inte öppnas här',
  offlineVersion:
    'Offlineversion av appen. Det du skriver här följer inte med när du laddar om den.',
};
