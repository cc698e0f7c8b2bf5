/*
 * Turkish texts of the about page, in the informal sen, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * In editionBody the app's name carries a case ending after the apostrophe. Its vowels follow
 * those of the name, so another name may need another ending.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Hakkında',
  versionLabel: 'Sürüm',
  versionCopied: 'Sürüm kopyalandı',
  updateLabel: 'Güncelleme var',
  updateHint: 'Yeni sürümü mağazada gör',
  infoTitle: 'Bilmekte fayda var',
  infoCaption: 'Bu uygulama ve verilerin hakkında',
  openHint: 'Oku',
  editionTitle: 'Bu sürüm hakkında',
  editionBody:
    'Bu, Orvanta’nın telefon uygulaması. Yenilikler güncellemelerle gelir. Bazıları adım adım açılır; bu yüzden seninki bir arkadaşınınkinden biraz farklı görünebilir.',
  dataTitle: 'Verilerin',
  dataBody:
    'Aramalar, taslaklar ve son açılan uygulamalar bu cihazda saklanır. Eserlerin, notların ve kredilerin hesabına aittir; nerede giriş yaparsan orada görürsün. Cihazda saklananları buradan, ayarlardan silebilirsin.',
};
