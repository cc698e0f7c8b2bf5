/*
 * Turkish texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * "Girdiklerin" is informal address; the two failure texts are passive and name no one.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Uygulama yükleniyor',
  loadingCachedTitle: 'Uygulama açılıyor',
  loadingAssetsSub: 'Yalnızca bir an sürer',
  connectingSecure: 'Uygulamaya bağlanılamadı',
  urlNotAllowed: 'Bu adres burada açılamaz',
  offlineVersion:
    'Uygulamanın çevrimdışı sürümü. Buraya girdiklerin, uygulamayı yeniden yükleyince kalmaz.',
};
