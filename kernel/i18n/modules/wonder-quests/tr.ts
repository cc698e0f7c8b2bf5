/*
 * Provides the Turkish wonder quests, with the wording alone differing from the English
 * definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * The limits sit inside modifiers before the noun, as in "otuz saniyelik müzik" and "dört kare",
 * so they often come late in the sentence. Commands are informal singular ("çiz", "sezdir"), in
 * keeping with "Bitkilerini", which means the reader's own plants.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Görsel',
    title: 'Fare için bir kapı',
    description: 'Şehrin en küçük kapısını çiz ve ardında kimin yaşadığını sezdir',
  },
  kettle: {
    badge: 'Müzik',
    title: 'Çaydanlık uvertürü',
    description: 'Kaynayan bir çaydanlıkla başlayan otuz saniyelik müzik',
  },
  sock: {
    badge: 'Video',
    title: 'Çoraplar nereye gider',
    description: 'Kayıp bir çorabın büyük macerasını anlatan on saniyelik film',
  },
  bus: {
    badge: 'Çizgi roman',
    title: 'Dokuz numaralı otobüsün kahramanı',
    description: 'Fazladan bir biletle sabahı kurtaran birini anlatan dört kare',
  },
  moon: {
    badge: 'Yazı',
    title: 'Aya mektup',
    description: 'Son zamanlarda burada neler kaçırdığını anlatan beş satır',
  },
  plant: {
    badge: 'Uygulama',
    title: 'Bitkiler için radyo',
    description: 'Bitkilerini selamlayan ve sulamayı hatırlatan küçük bir uygulama',
  },
};
