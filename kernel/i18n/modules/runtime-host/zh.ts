/*
 * Simplified Chinese texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * "正在" marks work in progress, "无法" a failure.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: '正在加载应用',
  loadingCachedTitle: '正在打开应用',
  loadingAssetsSub: '马上就好',
  connectingSecure: '无法连接到应用',
  urlNotAllowed: '此处无法打开该地址',
  offlineVersion: '这是应用的离线版。你在这里输入的内容，重新加载后不会保留。',
};
