/*
 * Supplies the Japanese capsule texts for the selection flow and the request it leads to. The
 * prompt puts the scene first, then the noun with its particle and verb, then the tone and the
 * brief. Because the template carries the grammar, the inserted fragments can stay uninflected.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * The object particle 'を' is in the template, so nouns must come without it; adding it to a noun
 * would double it. The brackets 「」 set the scene off as a quoted phrase. All briefs end in 'こと。',
 * stating a condition the result should meet. Full-width '：' and '。' need no space after them, so
 * {brief} follows directly. Commute and coding begin: '「通勤の道のり」のためにアプリの試作品を作ってください'.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'シーンカプセル',
  sub: '場面を選んで、2タップで企画に',
  flowSub: '2タップで雰囲気を決めて、出発',
  stepMood: '気分',
  stepShape: 'かたち',
  stepReady: '出発',
  moodTitle: 'どんな気分で',
  shapeTitle: 'どんなかたちに',
  readyTitle: '企画ができました',
  launch: '出発する',
  back: '戻る',
  restart: '選び直す',
  prompt: '「{scene}」のために{noun}を作ってください：{line}。{brief}',
  seeds: {
    study: {
      label: '勉強の時間',
      hint: '口うるさくない集中',
      scene: '1時間の勉強',
      brief: '続ける助けになり、気を散らさないこと。',
    },
    commute: {
      label: '移動中',
      hint: '10駅でひとつのアイデア',
      scene: '通勤の道のり',
      brief: '10分と片手で足りること。',
    },
    gift: {
      label: '小さな贈りもの',
      hint: '好きな人へ',
      scene: '友だちの誕生日',
      brief: 'ふたりについての本当のことをひとつ伝えること。',
    },
    kickoff: {
      label: 'キックオフ',
      hint: 'チームの出発',
      scene: '新しい企画の初日',
      brief: '終わったあと、みんながやる意味を分かっていること。',
    },
    postcard: {
      label: 'はがき',
      hint: '今いる場所から',
      scene: '遠くの友だち',
      brief: '場所、におい、驚きをひとつずつ入れること。',
    },
    deepdive: {
      label: '深掘り',
      hint: 'ひとつの問いを底まで',
      scene: '頭から離れない問い',
      brief: 'やさしく始まり、思いがけない所で終わること。',
    },
  },
  moods: {
    tender: {
      label: 'やさしく',
      hint: '判断より細部',
      line: 'やさしい語り口で、判断より細部を、短い文でも',
    },
    cool: {
      label: 'すっきり構成',
      hint: '形容詞は抜く',
      line: '抑えめで筋道立てて、余分な形容詞は抜いて',
    },
    bright: {
      label: '明るく',
      hint: '少しばかげていてもいい',
      line: '明るくテンポよく、少しのばかばかしさも歓迎',
    },
  },
  shapes: {
    visual: {
      label: 'アート',
      hint: '目に見える表現',
      noun: 'アート作品',
    },
    music: {
      label: '楽曲',
      hint: '耳で聴く形',
      noun: '楽曲',
    },
    manga: {
      label: '絵コンテ',
      hint: '目で見る形',
      noun: '絵コンテ',
    },
    video: {
      label: 'ショートフィルム',
      hint: '動く形',
      noun: 'ショートフィルム',
    },
    notes: {
      label: '文章',
      hint: '書き上げる形',
      noun: '文章',
    },
    coding: {
      label: '試作品',
      hint: '開ける形',
      noun: 'アプリの試作品',
    },
    assistant: {
      label: '概要書',
      hint: '使い回せる形',
      noun: '概要書',
    },
  },
};
