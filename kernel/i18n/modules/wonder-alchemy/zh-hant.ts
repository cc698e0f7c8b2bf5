/*
 * Provides the Traditional Chinese wording for five scene ideas, each with brief labels and a
 * longer prompt that paints the scene.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Prompts use full-width punctuation and carry details the desc omits, such as the black
 * background and rim light for teapot.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: '肖像',
    title: '窗邊的光',
    desc: '一張臉，一扇窗，沒有花招',
    prompt: '高窗旁的肖像：左側柔和的日光，素淨的深色背景，平靜的眼神',
  },
  desk: {
    tag: '小世界',
    title: '桌上的城市',
    desc: '紙房子，檯燈當太陽',
    prompt: '木桌上的微型紙城：檯燈就是太陽，有一個人正走路回家',
  },
  rain: {
    tag: '影像',
    title: '很慢很慢的雨',
    desc: '一把傘穿過街道',
    prompt: '慢鏡頭短片：夜雨中，一把黃傘穿過空蕩蕩的街道',
  },
  roof: {
    tag: '漫畫',
    title: '屋頂的夜晚',
    desc: '兩個朋友和一架望遠鏡',
    prompt: '一頁漫畫：兩個朋友夜裡在屋頂用舊望遠鏡發現一顆新星',
  },
  teapot: {
    tag: '靜物',
    title: '像明星一樣的茶壺',
    desc: '舊物也要最好的光',
    prompt: '一把有凹痕的舊茶壺，拍得像珍貴珠寶：黑色背景，一道輪廓光，一點熱氣',
  },
};
