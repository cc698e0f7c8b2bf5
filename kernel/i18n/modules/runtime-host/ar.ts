/*
 * Arabic texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * connectingSecure states that the connection failed; it is not a progress message.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'جارٍ تحميل التطبيق',
  loadingCachedTitle: 'جارٍ فتح التطبيق',
  loadingAssetsSub: 'لن يستغرق الأمر سوى لحظات',
  connectingSecure: 'تعذّر الاتصال بالتطبيق',
  urlNotAllowed: 'لا يمكن فتح هذا العنوان هنا',
  offlineVersion: 'نسخة من التطبيق تعمل دون اتصال. ما تدخله هنا لن يبقى بعد إعادة تحميل التطبيق.',
};
