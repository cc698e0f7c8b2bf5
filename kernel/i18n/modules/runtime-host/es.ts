/*
 * Spanish texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice uses informal "tú" and warns that entries are lost on reload.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Cargando app',
  loadingCachedTitle: 'Abriendo app',
  loadingAssetsSub: 'Solo será un momento',
  connectingSecure: 'No se pudo conectar con la app',
  urlNotAllowed: 'Esta dirección no se puede abrir aquí',
  offlineVersion:
    'Versión sin conexión de esta app. Lo que escribas aquí no se conservará al recargarla.',
};
