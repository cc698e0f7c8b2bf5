/*
 * Provides the Simplified Chinese wording for five scene ideas, from short labels to a full prompt
 * for each scene.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * A desc and its prompt share one image: in desk the lamp stands for the sun in both, so edit them
 * as a pair.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: '肖像',
    title: '窗边的光',
    desc: '一张脸，一扇窗，没有花招',
    prompt: '高窗旁的肖像：左侧柔和的日光，素净的深色背景，平静的眼神',
  },
  desk: {
    tag: '小世界',
    title: '桌上的城市',
    desc: '纸房子，台灯当太阳',
    prompt: '木桌上的微型纸城：台灯就是太阳，有一个人正走路回家',
  },
  rain: {
    tag: '影像',
    title: '很慢很慢的雨',
    desc: '一把伞穿过街道',
    prompt: '慢镜头短片：夜雨中，一把黄伞穿过空荡荡的街道',
  },
  roof: {
    tag: '漫画',
    title: '屋顶的夜晚',
    desc: '两个朋友和一架望远镜',
    prompt: '一页漫画：两个朋友夜里在屋顶用旧望远镜发现一颗新星',
  },
  teapot: {
    tag: '静物',
    title: '像明星一样的茶壶',
    desc: '旧物也要最好的光',
    prompt: '一把有凹痕的旧茶壶，拍得像珍贵珠宝：黑色背景，一道轮廓光，一点热气',
  },
};
