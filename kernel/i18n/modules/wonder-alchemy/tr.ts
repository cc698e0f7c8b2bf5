/*
 * Supplies the Turkish wording for five picture or film ideas, each made of a short tag, a title,
 * a one-line description and a longer prompt. Both imports are type-only, so at run time the
 * module holds nothing but this object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Each prompt spells out the scene its desc hints at, so the two must change together: for desk,
 * the desc has a lamp in place of the sun, and the prompt repeats that lamp and adds the person
 * walking home.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Portre',
    title: 'Pencere ışığı',
    desc: 'Bir yüz, bir pencere, hile yok',
    prompt:
      'Yüksek bir pencerenin yanında portre: soldan yumuşak gün ışığı, sade koyu arka plan, sakin gözler',
  },
  desk: {
    tag: 'Minik dünya',
    title: 'Masada bir şehir',
    desc: 'Kâğıt evler, güneş yerine lamba',
    prompt: 'Ahşap masada minik bir kâğıt şehir: lamba güneş, bir kişi eve yürüyor',
  },
  rain: {
    tag: 'Film',
    title: 'Yağmur, çok yavaş',
    desc: 'Bir şemsiye caddeyi geçiyor',
    prompt: 'Kısa bir ağır çekim: gece yağmuru, sarı bir şemsiye boş caddeyi geçiyor',
  },
  roof: {
    tag: 'Çizgi roman',
    title: 'Çatıda gece',
    desc: 'İki arkadaş ve bir teleskop',
    prompt:
      'Bir çizgi roman sayfası: iki arkadaş gece çatıda eski teleskopla yeni bir yıldız buluyor',
  },
  teapot: {
    tag: 'Natürmort',
    title: 'Yıldız gibi çaydanlık',
    desc: 'Eski şeyler en iyi ışıkta',
    prompt: 'Eski, ezik bir çaydanlık, mücevher gibi: siyah zemin, bir ışık kenarı, biraz buhar',
  },
};
