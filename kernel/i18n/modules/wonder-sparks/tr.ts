/*
 * Turkish labels and toasts for the daily ideas, covering the routes, the writing area and the bag
 * for saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The suffix in “Harikalar”da follows the vowels of the quoted name, so replacing the name may
 * call for a different ending.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Oluşturmaya git',
  routeDiscover: 'Göz at',
  routeInsights: 'Özetleri oku',
  routeMarket: 'Uygulama aç',
  brief: 'Fikir',
  toastSeeded: 'Fikir yazma alanında: düzenle ve başla',
  keep: 'Sakla',
  kept: 'Çantada',
  toastKept: 'Fikir çantasına kondu',
  toastReleased: 'Çantadan çıkarıldı',
  undo: 'Geri al',
  almanacTitle: 'Bugünün fikirleri',
  almanacSub: 'Bugün için üç fikir; ilki “Harikalar”da',
  almanacMore: 'Başka fikirler',
  almanacSheetSub: 'Yolunu seç',
  capsuleToastLaunched: 'Plan yazma alanında',
  tooLong: 'Bu istek fikir çantası için çok uzun',
};
