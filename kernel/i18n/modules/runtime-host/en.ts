/*
 * English texts for an app that is loading, cannot be reached or runs offline.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Despite its key, connectingSecure reports a failed connection, so it does not suit a progress
 * display.
 */
export const RUNTIME_HOST_TEXTS = defineTexts('runtimeHost', {
  loadingAssetsTitle: 'Loading app',
  loadingCachedTitle: 'Opening app',
  loadingAssetsSub: 'This only takes a moment',
  connectingSecure: 'Couldn’t connect to the app',
  urlNotAllowed: 'This address can’t be opened here',
  offlineVersion:
    'Offline version of this app. What you enter here won’t carry over when you reload it.',
});
