/*
 * Norwegian texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The titles are in the present tense for work under way; connectingSecure is past, for a failed
 * attempt.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Laster inn appen',
  loadingCachedTitle: 'Åpner appen',
  loadingAssetsSub: 'Det tar bare et øyeblikk',
  connectingSecure: 'Fikk ikke kontakt med appen',
  urlNotAllowed: 'Denne adressen kan ikke åpnes her',
  offlineVersion:
    'Frakoblet versjon av appen. Det du skriver her, blir ikke med når du laster appen på nytt.',
};
