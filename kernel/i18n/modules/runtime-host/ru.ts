/*
 * Russian texts for an app that is loading, cannot be reached or runs offline.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RUNTIME_HOST_TEXTS } from './en';

/**
 * The offline notice is impersonal, so it commits to neither formal nor informal address.
 */
export const runtimeHost: TextsOf<typeof RUNTIME_HOST_TEXTS> = {
  loadingAssetsTitle: 'Загрузка приложения',
  loadingCachedTitle: 'Приложение открывается',
  loadingAssetsSub: 'Это займёт пару секунд',
  connectingSecure: 'Не удалось связаться с приложением',
  urlNotAllowed: 'Этот адрес нельзя открыть здесь',
  offlineVersion: 'Офлайн-версия приложения. Введённое здесь не сохранится после перезагрузки.',
};
