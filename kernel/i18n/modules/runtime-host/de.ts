/*
 * German texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice addresses the user with informal "du"; connectingSecure reports a failure.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'App wird geladen',
  loadingCachedTitle: 'App wird geöffnet',
  loadingAssetsSub: 'Das dauert nur einen Moment',
  connectingSecure: 'Keine Verbindung zur App',
  urlNotAllowed: 'Diese Adresse lässt sich hier nicht öffnen',
  offlineVersion:
    'Offline-Version dieser App. Was du hier einträgst, wird beim Neuladen nicht übernommen.',
};
