/*
 * Turkish labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * pointsUnit stays singular because Turkish nouns take no plural ending after a number, so an
 * amount of 12 reads '12 kredi'.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Son kredi hareketleri',
  loading: 'Yükleniyor…',
  empty: 'Henüz hareket yok',
  sceneImage: 'Görsel oluşturma',
  sceneMusic: 'Müzik oluşturma',
  sceneComic: 'Çizgi roman oluşturma',
  sceneChat: 'Asistanla sohbet',
  sceneRecharge: 'Kredi yükleme',
  sceneVipBonus: 'Üyelik bonusu',
  kindDebit: 'Kredi kullanımı',
  kindCredit: 'Kredi eklendi',
  defaultTitle: 'Kredi hareketi',
  pointsUnit: 'kredi',
};
