/*
 * Hindi texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice addresses the user with polite "आप"; connectingSecure reports a failure.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'ऐप लोड हो रहा है',
  loadingCachedTitle: 'ऐप खुल रहा है',
  loadingAssetsSub: 'बस एक पल लगेगा',
  connectingSecure: 'ऐप से कनेक्ट नहीं हो सका',
  urlNotAllowed: 'यह पता यहाँ नहीं खुल सकता',
  offlineVersion: 'ऐप का ऑफ़लाइन रूप। यहाँ आप जो लिखेंगे, वह ऐप फिर से लोड करने पर नहीं रहेगा।',
};
