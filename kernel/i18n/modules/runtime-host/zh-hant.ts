/*
 * Traditional Chinese texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * "正在" marks work in progress, "無法" a failure.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: '正在載入應用程式',
  loadingCachedTitle: '正在開啟應用程式',
  loadingAssetsSub: '馬上就好',
  connectingSecure: '無法連線到應用程式',
  urlNotAllowed: '無法在此開啟這個網址',
  offlineVersion: '這是應用程式的離線版。你在這裡輸入的內容，重新載入後不會保留。',
};
