/*
 * Turkish texts for eight app ideas, each with a title, a teaser and a request to build the app.
 * It is one typed constant: the English texts decide which keys belong here, and the Turkish
 * sentences are free to order their words differently.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Prompts ask with yap, which may close the sentence or stand before a colon. What follows a colon
 * is in wish forms: yazayım, let me write, and büyüsün, let it grow, which keep the reader as the
 * one asking. Teasers use the familiar form of address. Dotted İ and dotless ı are separate
 * letters, so case conversion needs the Turkish locale.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'İyi haber bahçesi',
    desc: 'Her güzel şey çiçek olur',
    prompt:
      'Küçük bir web uygulaması yap: her gün güzel bir şey yazayım, bahçede çiçek olarak büyüsün.',
  },
  dinner: {
    title: 'Akşam yemeği zarları',
    desc: 'Bir daha “Ne yiyelim?” yok',
    prompt:
      'Üç zarlı küçük bir web uygulaması yap: yemek, garnitür, baharat. Tek dokunuş akşam yemeğini seçsin.',
  },
  tea: {
    title: 'Kibar çay zamanlayıcısı',
    desc: 'Ötmek yerine mırıldanır',
    prompt: 'Beş çeşit çay için, yumuşak bir ezgiyle biten bir zamanlayıcı yap.',
  },
  stars: {
    title: 'Kendi takımyıldızların',
    desc: 'Yıldızları birleştir, ad ver',
    prompt:
      'Gece gökyüzü olan küçük bir web uygulaması yap: yıldızları birleştireyim, ad vereyim, kalsın.',
  },
  plants: {
    title: 'Bitki çevirmeni',
    desc: 'Eğrelti otunun söyleyecekleri var',
    prompt:
      'Ev bitkilerim için küçük bir web uygulaması yap: her biri ne zaman su istediğini kendi diliyle söylesin.',
  },
  excuses: {
    title: 'Kibar bahaneler',
    desc: 'Zararsız, saçma, terbiyeli',
    prompt:
      'Her dokunuşta zararsız, saçma ve kibar bir bahane uyduran küçük bir web uygulaması yap.',
  },
  piano: {
    title: 'Yağmur piyanosu',
    desc: 'Her damla bir nota',
    prompt: 'Küçük bir web uygulaması yap: damlalar düşsün, dokunduğum her damla bir nota çalsın.',
  },
  stones: {
    title: 'Cep taşları',
    desc: 'Dertlerini ağırlığına göre diz',
    prompt:
      'Küçük bir web uygulaması yap: dertlerimi taşlara yazayım, ağırlığına göre dizeyim, birini bırakayım.',
  },
};
