/*
 * Vietnamese texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * "Đang" marks the titles as in progress; "Không thể" opens both failure texts.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Đang tải ứng dụng',
  loadingCachedTitle: 'Đang mở ứng dụng',
  loadingAssetsSub: 'Chỉ mất một lát',
  connectingSecure: 'Không thể kết nối với ứng dụng',
  urlNotAllowed: 'Không thể mở địa chỉ này ở đây',
  offlineVersion:
    'Bản ngoại tuyến của ứng dụng. Nội dung bạn nhập ở đây sẽ không được giữ khi tải lại.',
};
