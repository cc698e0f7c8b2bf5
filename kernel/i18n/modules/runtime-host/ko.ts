/*
 * Korean texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * Full sentences end politely in -요; the two titles are bare "중" progress phrases.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: '앱 불러오는 중',
  loadingCachedTitle: '앱 여는 중',
  loadingAssetsSub: '잠시만 기다려 주세요',
  connectingSecure: '앱에 연결하지 못했어요',
  urlNotAllowed: '이 주소는 여기서 열 수 없어요',
  offlineVersion: '앱의 오프라인 버전이에요. 여기에 입력한 내용은 새로고침하면 이어지지 않아요.',
};
