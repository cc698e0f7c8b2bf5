/*
 * Offers the Turkish wording of six debates, each setting two short arguments against each other;
 * the imports are used by the type checker alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * The first option belongs to a and the second to b. In journey, the question asks about the past
 * and then the future, so a longs for a grandmother's laugh at twenty and b wants to know how
 * everything ends.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Cam kenarı mı, koridor mu?',
    a: 'Bulutlara bakmayacaksan neden uçasın?',
    b: 'Özgürlük, kimsenin üstünden atlamamaktır.',
  },
  story: {
    question: 'Kitap mı, film mi?',
    a: 'Kafamdaki oyuncular her zaman kusursuz.',
    b: 'İki saat, patlamış mısır ve hep birlikte ağlamak.',
  },
  hours: {
    question: 'Erkenci mi, gece kuşu mu?',
    a: 'En iyi fikirler herkes uyurken gelir.',
    b: 'Dünya ancak gece yarısından sonra susar.',
  },
  journey: {
    question: 'Geçmişe mi, geleceğe mi?',
    a: 'Yirmi yaşındaki anneannemin gülüşünü duymak isterim.',
    b: 'Her şeyin nasıl bittiğini bilmek istiyorum.',
  },
  boss: {
    question: 'Kedilerden iyi patron olur mu?',
    a: 'Net hedefler, uzun molalar, boş sohbet yok.',
    b: 'Her planı masadan aşağı iterler.',
  },
  trip: {
    question: 'Geziyi planlamak mı, çıkıp gitmek mi?',
    a: 'Keyfin yarısı beklemekte.',
    b: 'En güzel yerler hiçbir listede yoktur.',
  },
};
