/*
 * Turkish labels for twelve AI task categories live here as static data. A category id leads to
 * the three strings that introduce it: name, description and badge. The type imports vanish from
 * the compiled output, leaving an object that depends on no other module.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Take care when changing the case of these strings, because Turkish has both a dotted and a
 * dotless i. Plain toUpperCase() turns 'Video analizi' into "VIDEO ANALIZI", while
 * toLocaleUpperCase('tr') gives the correct "VİDEO ANALİZİ". AI is spelled out as "yapay zekâ",
 * with the circumflex, in the vision and audio badges.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Genel sohbet',
    description: 'Birçok dilde doğal sohbet ve her soruya yanıt',
    badge: 'Çok yönlü',
  },
  reasoning: {
    name: 'Derin akıl yürütme',
    description: 'Karmaşık mantık, matematik ve adım adım analiz',
    badge: 'Adım adım',
  },
  code: {
    name: 'Kodlama',
    description: 'Uygulamalar, algoritmalar, birim testleri ve hata ayıklama',
    badge: 'Full-stack',
  },
  script: {
    name: 'Storyboard',
    description: 'Kısa videolar için storyboard, senaryo, kamera hareketi ve ses',
    badge: 'Sinema kalitesi',
  },
  article: {
    name: 'Derinlemesine makale',
    description: 'Teknoloji yazıları, sektör raporları, basın bültenleri ve denemeler',
    badge: 'Derin bakış',
  },
  novel: {
    name: 'Kurgu',
    description: 'Uzun romanlar, sürükleyici öyküler, karakterler ve dünyalar',
    badge: 'Kendi dünyan',
  },
  music: {
    name: 'Müzik',
    description: 'Farklı tarzlarda şarkılar, enstrümantal parçalar ve yüksek kaliteli MP3',
    badge: 'Gerçek ses',
  },
  'video-gen': {
    name: 'Video oluşturma',
    description: 'Metinden video, kamera hareketi ve yüksek çözünürlüklü MP4',
    badge: 'Doğrudan işleme',
  },
  'video-analysis': {
    name: 'Video analizi',
    description: 'Ana kareler, olay takibi ve videonun anlamı',
    badge: 'Kare kare',
  },
  vision: {
    name: 'Görüntü tanıma',
    description: 'Görselleri tanıma, arayüz inceleme ve grafik okuma',
    badge: 'Görsel yapay zekâ',
  },
  creative: {
    name: 'Yaratıcı pazarlama',
    description: 'Reklam metinleri, marka stratejileri ve beyin fırtınası',
    badge: 'Akılda kalan fikirler',
  },
  audio: {
    name: 'Ses ve konuşma',
    description: 'Konuşmayı yazıya dökme, ses tanıma ve diller arası anlam',
    badge: 'Sesli yapay zekâ',
  },
};
