/*
 * French texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice uses formal "vous"; "la" in its last clause stands for the feminine "app".
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Chargement de l’app',
  loadingCachedTitle: 'Ouverture de l’app',
  loadingAssetsSub: 'Cela ne prend qu’un instant',
  connectingSecure: 'Connexion à l’app impossible',
  urlNotAllowed: 'Cette adresse ne peut pas être ouverte ici',
  offlineVersion:
    'Version hors ligne de cette app. Ce que vous saisissez ici ne sera pas repris quand vous la rechargerez.',
};
