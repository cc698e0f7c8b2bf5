/*
 * Carries the Japanese text of the four wonder picks and their kicker.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Amounts use digits, and title or body must agree with the prompt: 2秒 appears in both signature
 * texts, 3コマ in both threeframe texts. Prompts are polite requests ending in ください or noun phrases.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'おすすめ',
  signature: {
    title: '自分だけのサウンドロゴ',
    body: 'どの作品も始まる2秒',
    prompt:
      '私の作品のための2秒のサウンドロゴを作ってください。モチーフひとつ、息ひとつ、静かで覚えやすく。',
  },
  threeframe: {
    title: '口ぐせを3コマに',
    body: 'いつものひとことは、もう物語',
    prompt: '私の口ぐせを3コマで描いてください。言う前、言った瞬間、そのあとの沈黙。',
  },
  dossier: {
    title: '長い問いのノートを作る',
    body: '思い出したら1行。結論は急がない',
    prompt:
      '何度も戻ってくる問いのノートを作ってください。問い、分かっていること3つ、疑い2つ、結論は空欄で。',
  },
  collision: {
    title: 'オーケストラ指揮 × 分散合意',
    body: 'ビザンチン障害耐性を多声の楽章に',
    prompt: 'オーケストラの指揮と分散ネットワークを重ねた分野横断のエッセイを書いてください。',
  },
};
