/*
 * Simplified Chinese wording for six creative prompts, pairing a medium badge with a title and a
 * short task description.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * WONDER_QUESTS_TEXTS serves purely as a type here; `import type` is erased on build, so this
 * module does not load the English strings.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: '图片',
    title: '老鼠的小门',
    description: '画出城里最小的一扇门，暗示门后住着谁',
  },
  kettle: {
    badge: '音乐',
    title: '水壶序曲',
    description: '三十秒音乐，从水烧开的声音开始',
  },
  sock: {
    badge: '短片',
    title: '袜子去哪儿了',
    description: '十秒短片，讲一只丢失的袜子的大冒险',
  },
  bus: {
    badge: '漫画',
    title: '九路车英雄',
    description: '四格漫画：有人用一张多余的车票救了整个早晨',
  },
  moon: {
    badge: '文字',
    title: '写给月亮的信',
    description: '用五行告诉它，最近错过了人间什么',
  },
  plant: {
    badge: '应用',
    title: '植物电台',
    description: '一个会跟植物打招呼、提醒你浇水的微应用',
  },
};
