/*
 * Japanese texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * connectingSecure is past tense: the connection has already failed.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'アプリを読み込み中',
  loadingCachedTitle: 'アプリを開いています',
  loadingAssetsSub: '少しお待ちください',
  connectingSecure: 'アプリに接続できませんでした',
  urlNotAllowed: 'このアドレスはここでは開けません',
  offlineVersion:
    'このアプリのオフライン版です。ここに入力した内容は、再読み込みすると引き継がれません。',
};
