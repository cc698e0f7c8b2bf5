/*
 * Traditional Chinese wording for six creative prompts, in which each badge names the medium that
 * the description beside it asks for.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Limits are spelled out in Chinese numerals inside the descriptions: 三十秒 for music, 十秒 for film,
 * 四格 for the comic.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: '圖片',
    title: '老鼠的小門',
    description: '畫出城裡最小的一扇門，暗示門後住著誰',
  },
  kettle: {
    badge: '音樂',
    title: '水壺序曲',
    description: '三十秒音樂，從水燒開的聲音開始',
  },
  sock: {
    badge: '短片',
    title: '襪子去哪裡了',
    description: '十秒短片，講一隻走失的襪子的大冒險',
  },
  bus: {
    badge: '漫畫',
    title: '九號公車英雄',
    description: '四格漫畫：有人用一張多的車票救了整個早晨',
  },
  moon: {
    badge: '文字',
    title: '寫給月亮的信',
    description: '用五行告訴它，最近錯過了人間什麼',
  },
  plant: {
    badge: '應用程式',
    title: '植物電台',
    description: '一個會跟植物打招呼、提醒你澆水的小應用程式',
  },
};
