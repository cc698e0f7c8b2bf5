/*
 * Holds the Turkish copy for the same set of idea cards, keyed by the identifiers the English
 * texts use. Each entry pairs three short display lines with a prompt that restates the whole
 * idea, so the prompt can stand alone as a request. There is no computation and no placeholder to
 * fill; the strings are finished text. The type-only imports leave no trace at runtime, which
 * keeps this module independent of the English one when it loads.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * Checked at compile time against the shape taken from the English texts, so renaming a key here
 * alone is a type mismatch. When editing an entry, change the short lines and the prompt together:
 * manual says "yedi adım" in the body and "yedi kısa adımda" in the prompt, and galaxy uses "on
 * iki" in both. Some details live only in the prompt, such as the 160 beats per minute in
 * frequency. The prompt of parallel opens with a question but still ends in a command, like the
 * others.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Odak',
    title: 'Nefes alan zamanlayıcı',
    body: '25 dakika çalış, sonra derin bir nefes',
    prompt:
      'Bir odaklanma zamanlayıcısı yap: 25 dakika çalışma, 5 dakika mola ve yavaş bir nefes gibi büyüyüp küçülen bir daire.',
  },
  prototype: {
    kicker: 'Poster',
    title: 'Gece sessiz bir şehir',
    body: 'Işığı yanan bir pencere, yumuşak mavi, bol gökyüzü',
    prompt:
      'Gece sessiz bir şehrin posterini çiz: ışığı yanan tek bir pencere, yumuşak maviler, bol boş gökyüzü ve hiç yazı yok.',
  },
  split: {
    kicker: 'Arkadaşlar',
    title: 'Kim kime borçlu?',
    body: 'Tutarları gir, hesap tamam',
    prompt:
      'Arkadaşlar arasında hesap bölen küçük bir uygulama yap: isimleri ve tutarları gir, kimin kime ödeyeceğini en az ödemeyle göstersin.',
  },
  overture: {
    kicker: 'Sabah',
    title: 'Uyanma müziği',
    body: 'Yumuşak başlar, aydınlık biter',
    prompt:
      'Uyanmak için bir dakikalık bir parça bestele: piyano ve yumuşak yaylılar, başta sessiz, sonda aydınlık.',
  },
  street: {
    kicker: 'Çizgi roman',
    title: 'Köşedeki dükkânın kedisi',
    body: 'Dört kare ve bir sürpriz',
    prompt:
      'Köşedeki dükkânı işleten bir kedi hakkında dört karelik bir çizgi roman çiz. Son karede bir sürpriz olsun.',
  },
  frequency: {
    kicker: 'Koşu',
    title: 'Son kilometre için ritim',
    body: 'Hızlı, düzenli, vokalsiz',
    prompt:
      'Koşu için bir ritim bestele: dakikada 160 vuruş, düzenli davul, sıcak bas ve vokal yok.',
  },
  manual: {
    kicker: 'Kılavuz',
    title: 'Yağmurlu pazar kılavuzu',
    body: 'Evde güzel bir gün için yedi adım',
    prompt: 'Evde geçen yağmurlu bir pazar için yedi kısa adımda eğlenceli bir kılavuz yaz.',
  },
  silent: {
    kicker: 'Kısa film',
    title: 'Sözsüz bir film',
    body: 'İki yabancı, bir şemsiye',
    prompt:
      'Kısa bir sessiz film yap: iki yabancı yağmurda bir şemsiyeyi paylaşıyor. Sıcak ışık, yavaş kamera.',
  },
  parallel: {
    kicker: 'Ya olsaydı',
    title: 'Öbür tren',
    body: 'Küçük bir seçim, başka bir hayat',
    prompt: 'O gün öbür trene binseydim nasıl bir hayatım olurdu? Bunu anlatan kısa bir öykü yaz.',
  },
  echo: {
    kicker: 'Haberler',
    title: 'Beş satırda hafta',
    body: 'Yenilikler, sade sözlerle',
    prompt:
      'Bu haftanın teknoloji yeniliklerini beş sade cümleyle özetle ve neden önemli olduklarını söyle.',
  },
  stranger: {
    kicker: 'Mektup',
    title: 'Bir yabancıya mektup',
    body: 'Otobüsteki birine güzel sözler',
    prompt: 'Otobüste karşımda oturan yabancıya kısa ve içten bir mektup yaz.',
  },
  fold: {
    kicker: 'Mevsimler',
    title: 'On saniyede bir yıl',
    body: 'Bir ağaç, dört mevsim',
    prompt: 'Bir ağacın dört mevsimini hep aynı yerden gösteren on saniyelik bir video yap.',
  },
  roam: {
    kicker: 'Dışarıda',
    title: 'Küçük bir görevle yürüyüş',
    body: 'Bulunacak on küçük şey',
    prompt: 'Herhangi bir şehirde yürürken aranacak on küçük şeyin listesini yaz.',
  },
  galaxy: {
    kicker: 'Gece göğü',
    title: 'Yeni yıldızlara isimler',
    body: 'On iki isim, on iki hikâye',
    prompt: 'On iki yeni yıldıza isim bul ve her birinin adını nereden aldığını bir satırda anlat.',
  },
};
