/*
 * Provides the Japanese wording of six debates, each a question with two opposing replies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * The question names a's side first, as in hours, where morning comes before night. Punctuation is
 * full-width, including the question mark in the middle of the trip question.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: '窓側と通路側、どっち？',
    a: '雲を見ないなら、飛行機に乗る意味がない。',
    b: '知らない人をまたがなくていい。それが自由。',
  },
  story: {
    question: '原作と映画、どっち？',
    a: '頭の中のキャスティングはいつも完璧。',
    b: '2時間とポップコーンで、みんなで泣ける。',
  },
  hours: {
    question: '朝型と夜型、どっち？',
    a: 'いいアイデアは、みんなが起きる前に来る。',
    b: '世界が静かになるのは、真夜中を過ぎてから。',
  },
  journey: {
    question: '過去と未来、どっちに行く？',
    a: '二十歳の祖母の笑い声を聞いてみたい。',
    b: '結局どうなるのか、知りたい。',
  },
  boss: {
    question: '猫は良い上司になれる？',
    a: '目標は明確、休憩は長め、雑談なし。',
    b: 'どんな計画も机から落とされる。',
  },
  trip: {
    question: '旅は計画する？それとも行き当たりばったり？',
    a: '楽しみの半分は、待っている時間にある。',
    b: '最高の場所は、いつもリストの外にある。',
  },
};
