/*
 * Dutch texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice uses informal "je"; connectingSecure says there is no connection.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'App laden',
  loadingCachedTitle: 'App openen',
  loadingAssetsSub: 'Dit duurt maar even',
  connectingSecure: 'Geen verbinding met de app',
  urlNotAllowed: 'Dit adres kan hier niet worden geopend',
  offlineVersion:
    'Offlineversie van deze app. Wat je hier invoert, gaat niet mee als je de app opnieuw laadt.',
};
