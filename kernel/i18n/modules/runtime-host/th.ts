/*
 * Thai texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * "กำลัง" marks both titles as in progress, while "ไม่ได้" marks the two failures.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'กำลังโหลดแอป',
  loadingCachedTitle: 'กำลังเปิดแอป',
  loadingAssetsSub: 'รอสักครู่',
  connectingSecure: 'เชื่อมต่อกับแอปไม่ได้',
  urlNotAllowed: 'เปิดที่อยู่นี้ที่นี่ไม่ได้',
  offlineVersion: 'แอปเวอร์ชันออฟไลน์ สิ่งที่คุณกรอกที่นี่จะไม่อยู่แล้วเมื่อโหลดแอปใหม่',
};
