/*
 * Portuguese texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice uses "você" and repeats "app" at the end to make clear what is reloaded.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Carregando app',
  loadingCachedTitle: 'Abrindo app',
  loadingAssetsSub: 'É só um instante',
  connectingSecure: 'Não foi possível conectar ao app',
  urlNotAllowed: 'Este endereço não pode ser aberto aqui',
  offlineVersion:
    'Versão offline deste app. O que você escrever aqui não será mantido ao recarregar o app.',
};
