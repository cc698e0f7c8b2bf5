/*
 * Turkish labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * Turkish keeps the noun singular after a number, so 1 gün kaldı and 12 gün kaldı share one
 * string. The curly apostrophe needs no escape inside single quotes.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Aboneliklerim',
  subscriptionsBtn: 'Abonelikler',
  emptyTitle: 'Etkin abonelik yok',
  emptyHint: 'Uygulama Merkezi’nde kredilerle uygulama veya bulut hizmeti al, burada görünsün',
  daysRemaining: '{days} gün kaldı',
  expiresAt: 'Bitiş: {date}',
  paidAmount: 'Ödenen: {credits} kredi',
  openApp: 'Uygulamayı aç',
  serviceLabels: {
    annual: 'Yıllık lisans',
    customDomain: 'Özel alan adı ve CDN',
    vectorStorage: 'Bilgi tabanına ek alan',
    dedicatedRuntime: 'Özel çalışma ortamı',
    cloudSnapshot: 'Bulut yedekleri',
    spotlightPin: 'Öne çıkan yer',
    sourceExport: 'Kaynak kodu dışa aktarma',
    defaultService: 'Bulut hizmeti',
  },
};
