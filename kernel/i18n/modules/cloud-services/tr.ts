/*
 * Holds the Turkish texts for the cloud services sheet, covering labels, order messages, price
 * periods and service descriptions. The English table dictates the keys by way of a type import,
 * while word order and punctuation are settled here to suit the language.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Turkish endings change with the word they attach to, so the slots take none: {app} is followed
 * by the separate word için, and {service} by a colon. App "Notlar" and cost 50 give "“Notlar”
 * için", then the service title and ": 50 kredi."
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Bulut hizmetleri',
  availableBalance: 'Kullanılabilir bakiye',
  discountTag: 'üye fiyatı',
  btnOrder: 'Sipariş et',
  btnOrdering: 'Sipariş ediliyor…',
  confirmTitle: 'Bu hizmet sipariş edilsin mi?',
  confirmBody: '“{app}” için {service}: {cost} kredi.',
  ordered: 'Sipariş edildi: {service}',
  orderFailed: 'Sipariş verilemedi. Birazdan tekrar dene',
  period: {
    yearly: 'yıllık',
    monthly: 'aylık',
    days: '7 gün için',
    per_use: 'kullanım başına',
  },
  services: {
    custom_domain: {
      title: 'Özel alan adı ve CDN',
      desc: 'Sertifika ve hızlı dağıtımla kendi alan adın',
    },
    vector_storage: {
      title: 'Bilgi tabanına 100 MB ek alan',
      desc: 'PDF’ler ve başvuru belgeleri için daha fazla yer',
    },
    dedicated_runtime: {
      title: 'Özel hızlı çalışma ortamı',
      desc: 'Uygulaman beklemeden hemen açılır',
    },
    cloud_snapshot: {
      title: 'Bulut yedekleri ve eşitleme',
      desc: 'Tüm cihazlarda şifreli yedekler, istediğin an geri al',
    },
    spotlight_pin: {
      title: 'Öne çıkan yer (7 gün)',
      desc: 'Uygulaman 7 gün Uygulama Merkezi’nin başında',
    },
    source_export: {
      title: 'Kod ve kapsayıcı dışa aktarma',
      desc: 'Tüm web kaynak kodu ve Docker paketi',
    },
  },
};
