/*
 * Holds the Japanese text for five creative example cards, keyed by the English definition's type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Prompts use the full-width colon ： to part the medium from the scene, with no space after it
 * because the character already carries its own width.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'ポートレート',
    title: '窓辺の光',
    desc: '顔ひとつ、窓ひとつ、小細工なし',
    prompt: '高い窓のそばの人物写真：左からのやわらかな日差し、無地の暗い背景、静かな目',
  },
  desk: {
    tag: '小さな世界',
    title: '机の上の街',
    desc: '紙の家と、太陽がわりのランプ',
    prompt: '木の机に広がる小さな紙の街：ランプが太陽で、ひとりが家へ歩いている',
  },
  rain: {
    tag: '映像',
    title: 'とてもゆっくりな雨',
    desc: '傘がひとつ、通りを渡る',
    prompt: 'スローモーションの短い映像：夜の雨、黄色い傘がひとつ、誰もいない通りを渡る',
  },
  roof: {
    tag: 'マンガ',
    title: '屋上の夜',
    desc: '友だちふたりと望遠鏡',
    prompt: 'マンガ1ページ：夜の屋上で友だちふたりが古い望遠鏡から新しい星を見つける',
  },
  teapot: {
    tag: '静物',
    title: 'スターのような急須',
    desc: '古いものに最高の光を',
    prompt: 'へこんだ古い急須を宝石のように撮る：黒い背景、輪郭の光、少しの湯気',
  },
};
