/*
 * Japanese texts for eight app ideas, each with a title, a teaser and a request to build the app,
 * typed against the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Prompts ask with the casual 作って, placed either before a full-width colon or at the end of the
 * sentence. Quoted speech uses 「 and 」. Counts appear as digits, 3つ for the dice and 5種類 for the
 * teas.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'うれしいことの庭',
    desc: 'いいことが花になる',
    prompt: '小さなWebアプリを作って：1日ひとついいことを書くと、庭に花が咲く。',
  },
  dinner: {
    title: '夕飯サイコロ',
    desc: '「何食べる？」はもう終わり',
    prompt: '小さなWebアプリを作って：主菜、副菜、味つけの3つのサイコロを1タップで振る。',
  },
  tea: {
    title: '礼儀正しいお茶タイマー',
    desc: '鳴らずに口ずさむ',
    prompt: '5種類のお茶に対応し、やさしいメロディーで終わるタイマーを作って。',
  },
  stars: {
    title: '自分だけの星座',
    desc: '星をつないで名前をつける',
    prompt: '夜空の小さなWebアプリを作って：星をつないで形にし、名前をつけると残る。',
  },
  plants: {
    title: '植物の通訳',
    desc: 'シダが何か言いたそう',
    prompt: '観葉植物のための小さなWebアプリを作って：水がほしい時をそれぞれの言葉で教えてくれる。',
  },
  excuses: {
    title: 'ていねいな言い訳',
    desc: '無害で、ばかばかしく、礼儀正しい',
    prompt: 'タップするたびに無害でばかばかしく礼儀正しい言い訳を作る小さなWebアプリを作って。',
  },
  piano: {
    title: '雨のピアノ',
    desc: 'しずくひとつが音ひとつ',
    prompt: '小さなWebアプリを作って：雨粒が落ちてきて、タップすると音が鳴る。',
  },
  stones: {
    title: 'ポケットの石',
    desc: '悩みを重さで並べる',
    prompt: '小さなWebアプリを作って：悩みを石に書き、重さで並べ、ひとつ手放す。',
  },
};
