/*
 * Turkish wording for clearing local data and resetting settings, in the informal «sen» form.
 * Functions insert counts or a list into a sentence, and the remaining entries are constants.
 * Types come from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

/**
 * Section names in quotes carry a case suffix after the closing mark, as in “Keşfet”te and
 * “Harikalar”daki. The suffix follows the sounds of the name, so changing a name may mean changing
 * its suffix.
 */
export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Bu cihazda',
  cacheDesc: 'Son açılan uygulamalar ve gizlediğin eserler',
  // A Turkish noun stays singular after a number, so 1 and 5 share one template.
  recents: (count) => `${count} son açılan uygulama`,
  hides: (count) => `${count} gizli eser`,
  nothing: 'Temizlenecek bir şey yok',
  working: 'Temizleniyor…',
  cacheConfirm: 'Son açılan uygulamalar unutulur, gizlediğin eserler “Keşfet”te yeniden görünür.',
  cleared: (list) => `Temizlendi: ${list}`,
  returning: (list) => `Sonraki açılışta geri gelir: ${list}`,
  terms: 'Son aramaları temizle',
  termsDesc: 'Listelerinde en son aradıkların',
  termsConfirm: 'Listelerin ne aradığını unutur. Genel aramanın geçmişi kalır.',
  again: 'Yeniden temizle',
  traces: 'Beğenileri ve okundu işaretlerini temizle',
  tracesDesc: '“Harikalar”daki beğeni ve takipler, okuduğun bildirimler',
  tracesConfirm:
    '“Harikalar”daki beğenilerin ve takiplerin silinir, bildirimler yeniden okunmamış görünebilir.',
  receipts: 'Sipariş ve geri bildirim numaralarını temizle',
  receiptsDesc: 'Bir satın alım ya da geri bildirim için sorarken verdiğin numaralar',
  receiptsConfirm: 'Bir satın alım ya da geri bildirim için sorarken bunları artık veremezsin.',
  resetScope: (count) => `${count} değiştirilmiş ayar`,
  resetNothing: 'Her şey varsayılan durumda',
  resetWorking: 'Sıfırlanıyor…',
  resetConfirm: 'Hesabın ve eserlerin olduğu gibi kalır.',
  resetList: (list) => `Varsayılana döner: ${list}`,
  // (0, 2) drops the cleared figure and says the clearing is temporary; (3, 2) gives both.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Temizlenen arama: ${cleared}. Sonraki açılışta geri gelecek: ${returning}.`
      : `Şimdilik temizlendi. Sonraki açılışta geri gelecek arama: ${returning}.`,
  // The zero case starts from what remains.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Temizlenen arama: ${cleared}. Kalan: ${left}. Yeniden temizle.`
      : `Kalan arama: ${left}. Yeniden temizle.`,
};
