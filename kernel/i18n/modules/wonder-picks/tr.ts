/*
 * Offers the Turkish wonder picks: a kicker and four ideas with display text and prompt.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Seçilen',
  signature: {
    title: 'Kendi ses imzan',
    body: 'Her işini açan iki saniye',
    prompt:
      'İşlerim için iki saniyelik bir ses imzası yap: tek motif, tek nefes, sakin ve tanınması kolay.',
  },
  threeframe: {
    title: 'Dilindeki söz üç karede',
    body: 'Hep söylediğin şey zaten bir hikâye',
    prompt:
      'Hep söylediğim bir sözü üç karede çiz: söylemeden önce, tam o an ve sonrasındaki sessizlik.',
  },
  dossier: {
    title: 'Uzun bir soru için dosya',
    body: 'Aklına geldikçe bir satır, acele yok',
    prompt:
      'Sürekli döndüğüm bir soru için dosya aç: soru, üç kesin bilgi, iki şüphe ve boş bir sonuç.',
  },
  collision: {
    title: 'Orkestra şefliği × dağıtık uzlaşma',
    body: 'Bizans hata toleransı çok sesli bölümlerde',
    prompt: 'Orkestra şefliğini dağıtık ağlara uygulayan bir deneme yaz.',
  },
};
