/*
 * Japanese sample requests for the assistant, with keys that follow the type of the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * Every prompt ends in the casual て request form, so a new one should too.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: '今夜のための穏やかな曲を作って。',
    visual: '日の出の静かな風景を描いて。',
    video: '浜辺の波の短い動画を作って。',
    coding: '割り勘を計算する小さなアプリを作って。',
    writing: '友だちへの短いお礼の言葉を書いて。',
    analysis: '在宅勤務とオフィス勤務を比べて。',
    options: '今夜の過ごし方を3つ提案して。',
    card: '今日のアイデアをカードで見せて。',
    miniapp: '小さなアプリをすすめて。',
  },
};
