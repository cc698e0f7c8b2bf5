/*
 * Turkish labels and toast messages for the console that adjusts REZA values, checked at compile
 * time against the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Only the values are translated; category keys such as dev_fee must match the English ones. The
 * count 26 is literal text in subtitle and categories.all.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA ekonomi konsolu',
  subtitle: 'REZA değerlerini anında ayarla (26 ayar)',
  categories: {
    all: 'Tüm değerler (26)',
    dev_fee: 'Geliştirme ve fiyatlar',
    creator_share: 'Gelir payı',
    cloud_service: 'Bulut hizmetleri',
    lifecycle: 'Süre ve bitiş',
    vip_privilege: 'VIP ayrıcalıkları',
  },
  enterNewValue: 'Yeni değer yaz…',
  cancel: 'İptal',
  save: 'Kaydet',
  tune: 'Ayarla',
  toastInvalidNumber: 'Geçerli bir sayı yaz',
  toastInvalidJson: 'Geçersiz JSON',
  toastSuccess: 'Değer değiştirildi ve kaydedildi',
  toastFailed: 'Değiştirilemedi',
};
