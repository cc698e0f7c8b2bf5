/*
 * Carries the Turkish wording for picking a situation, setting its tone in two taps and starting
 * the resulting plan. Display texts sit beside the fragments used for the prompt: two from the
 * seed, one from the mood and one from the shape. The type comes from the English texts, but word
 * order inside the template is free, and here the scene comes before the noun rather than after
 * it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Placeholders have to be matched by name, since their order follows Turkish grammar. The
 * quotation marks around the scene let it stand as a fixed phrase, with no case ending to attach.
 * Kickoff, cool and coding give "“yeni bir projenin ilk günü” için bir uygulama prototipi yap:
 * ölçülü ve düzenli, fazla sıfat olmadan. Sonunda herkes neden değdiğini bilsin." The briefs are
 * phrased as wishes about the result, so a new one should keep that verb form.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Durum kapsülleri',
  sub: 'Bir durum seç, planın iki dokunuşta hazır',
  flowSub: 'Tonu iki dokunuşla ayarla, sonra başla',
  stepMood: 'Atmosfer',
  stepShape: 'Biçim',
  stepReady: 'Başla',
  moodTitle: 'Nasıl bir atmosfer',
  shapeTitle: 'Hangi biçim',
  readyTitle: 'Planın hazır',
  launch: 'Başlat',
  back: 'Geri',
  restart: 'Yeniden ayarla',
  prompt: '“{scene}” için {noun} yap: {line}. {brief}',
  seeds: {
    study: {
      label: 'Çalışma saati',
      hint: 'Dırdır etmeyen odak',
      scene: 'bir saatlik ders çalışma',
      brief: 'Devam etmeme yardım etsin, hiç ilgi istemesin.',
    },
    commute: {
      label: 'Yolda',
      hint: 'On durak, bir fikir',
      scene: 'işe gidiş yolu',
      brief: 'On dakikaya ve tek ele sığsın.',
    },
    gift: {
      label: 'Küçük hediye',
      hint: 'Sevdiğin biri için',
      scene: 'bir arkadaşın doğum günü',
      brief: 'İkimiz hakkında gerçek bir şey söylesin.',
    },
    kickoff: {
      label: 'Başlangıç',
      hint: 'Bir ekip yola çıkıyor',
      scene: 'yeni bir projenin ilk günü',
      brief: 'Sonunda herkes neden değdiğini bilsin.',
    },
    postcard: {
      label: 'Kartpostal',
      hint: 'Olduğun yerden',
      scene: 'uzaktaki bir arkadaş',
      brief: 'İçinde bir yer, bir koku ve bir sürpriz olsun.',
    },
    deepdive: {
      label: 'Derin dalış',
      hint: 'Bir soru, sonuna kadar',
      scene: 'peşimi bırakmayan bir soru',
      brief: 'Basit başlasın, beklenmedik bir yerde bitsin.',
    },
  },
  moods: {
    tender: {
      label: 'Şefkatli',
      hint: 'Yargı değil ayrıntı',
      line: 'şefkatli bir ses, yargı yerine ayrıntı, kısa cümleler olabilir',
    },
    cool: {
      label: 'Sakin ve net',
      hint: 'Sıfatları at',
      line: 'ölçülü ve düzenli, fazla sıfat olmadan',
    },
    bright: {
      label: 'Parlak',
      hint: 'Biraz saçmalık olur',
      line: 'parlak ve hızlı, biraz saçmalık hoş karşılanır',
    },
  },
  shapes: {
    visual: {
      label: 'Bir görsel',
      hint: 'Görülen ifade',
      noun: 'bir görsel',
    },
    music: {
      label: 'Bir müzik',
      hint: 'Duyulan hâli',
      noun: 'bir müzik',
    },
    manga: {
      label: 'Bir storyboard',
      hint: 'Görülen hâli',
      noun: 'bir storyboard',
    },
    video: {
      label: 'Bir kısa film',
      hint: 'Hareket eden hâli',
      noun: 'bir kısa film',
    },
    notes: {
      label: 'Bir yazı',
      hint: 'Bitirilen hâli',
      noun: 'bir yazı',
    },
    coding: {
      label: 'Bir prototip',
      hint: 'Açılabilen hâli',
      noun: 'bir uygulama prototipi',
    },
    assistant: {
      label: 'Bir özet',
      hint: 'Yeniden kullanılan hâli',
      noun: 'bir özet',
    },
  },
};
