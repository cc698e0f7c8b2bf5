/*
 * Supplies the Turkish wording for app recommendations, addressing the user informally throughout.
 * The object is plain data, and its shape is typed from the English table by a type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * No suffix is attached to a slot, because Turkish endings change with the vowels of the word
 * before them. {app} is followed by the separate word ile, and {area} by a noun that takes the
 * ending, so with app set to Notlar the reason reads: Notlar ile iyi gider.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Öne Çıkan',
    searchMatch: 'Arama Eşleşmesi',
    frequentlyUsed: 'Sık Kullanılan',
    myCreation: 'Üretimim',
    defaultSubtitle: 'Seçkin Mikro Uygulama',
  },
  featuredDefault: 'Öne çıkan, hemen kullanıma hazır',
  hotFeatured: 'Buna da göz at',
  promptSummary: 'İsteğine göre seçildi:',
  searchSummary: 'Son aramalarına göre:',
  recentsSummary: 'En çok kullandığın uygulamalara göre:',
  featuredSummary: 'Denemeye değer, açılmaya hazır uygulamalar:',
  empty: 'Buna uygun bir uygulama bulamadım. Ne yapmak istediğini söyle, yeniden arayayım.',
  header: 'Sana uygun uygulamalar',
  basisLabel: 'Neden',
  featureLabel: 'Ne yapar',
  tagActive: 'açık uygulama',
  tagSearch: 'aramaların',
  tagRecents: 'son uygulamalar',
  instantTip: 'Uygulamayı hemen açmak için karta dokun.',
  intentReason: 'İsteğindeki “{word}” ile eşleşiyor',
  activeSynergyReason: '{app} ile iyi gider',
  activeDomainReason: 'Açık uygulama gibi “{area}” alanından',
  searchRecallReason: '“{word}” aramıştın',
  domainHabitReason: '“{area}” uygulamalarını sık kullanıyorsun',
  domainSceneReason: '“{area}” uygulamalarını tamamlar',
  activeSynergySummary: 'Bunlar {app} ile iyi gider:',
};
