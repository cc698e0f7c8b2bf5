/*
 * Italian texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice uses the informal form "scrivi"; "la ricarichi" refers back to the feminine
 * "app".
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Caricamento app',
  loadingCachedTitle: 'Apertura app',
  loadingAssetsSub: 'Ci vuole solo un attimo',
  connectingSecure: 'Impossibile connettersi all’app',
  urlNotAllowed: 'Questo indirizzo non si può aprire qui',
  offlineVersion:
    'Versione offline di questa app. Ciò che scrivi qui non resta quando la ricarichi.',
};
