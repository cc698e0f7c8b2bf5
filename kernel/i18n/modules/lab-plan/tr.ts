/*
 * Turkish wording for short plans, one group per type of work with its steps in order. Each step
 * is a self-contained sentence, with nothing to fill in, so it can be shown as it stands.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps are imperatives with the verb at the end, such as not et and oluştur. The suffix in
 * Merkezi’nden follows a curly apostrophe, which does not close the string. Analysis, writing and
 * coding have no s3.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Tarzı ve yapıyı not et',
    s2: 'Müziği oluştur',
    s3: 'Planı sohbete geri getir',
  },
  visual: {
    s1: 'Konuyu, tarzı ve kadrajı not et',
    s2: 'Görseli oluştur',
    s3: 'Planı sohbete geri getir',
  },
  video: {
    s1: 'Süreyi, çekimleri ve anlatımı not et',
    s2: 'Videoyu oluştur',
    s3: 'Planı sohbete geri getir',
  },
  app: {
    s1: 'Uygulamanın amacını ve üç özelliğini not et',
    s2: 'Uygulama Merkezi’nden bir uygulama aç',
    s3: 'Bu uygulamaya devam edilip edilmeyeceğine karar ver',
  },
  research: {
    s1: 'Soruları ve doğrulanacakları not et',
    s2: 'Sohbette araştır',
    s3: 'Bulguların yeterli olduğunu kontrol et',
  },
  analysis: {
    s1: 'Analizin çerçevesini not et',
    s2: 'Analizi sohbette yap',
  },
  writing: {
    s1: 'Türü ve hedef kitleyi not et',
    s2: 'Taslağı sohbette yaz',
  },
  coding: {
    s1: 'Teknik koşulları not et',
    s2: 'Planı veya kodu sohbette yaz',
  },
  general: {
    s1: 'Hedefi ve sınırlarını not et',
    s2: 'Hedefe giden yolu sohbette bul',
    s3: 'Ücretli işlemlerden ve başka uygulamalardan önce onayla',
  },
};
