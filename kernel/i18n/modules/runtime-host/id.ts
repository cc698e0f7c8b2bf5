/*
 * Indonesian texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice uses informal "kamu", so a formal "Anda" would clash with it.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Memuat aplikasi',
  loadingCachedTitle: 'Membuka aplikasi',
  loadingAssetsSub: 'Hanya sebentar',
  connectingSecure: 'Tidak dapat terhubung ke aplikasi',
  urlNotAllowed: 'Alamat ini tidak dapat dibuka di sini',
  offlineVersion:
    'Versi offline aplikasi ini. Yang kamu isi di sini tidak terbawa saat aplikasi dimuat ulang.',
};
