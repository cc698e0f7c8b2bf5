/*
 * Traditional Chinese wording for category labels and two element lists, typed against the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Chess uses 西洋棋, which names the Western game and keeps it apart from Chinese chess. The
 * Simplified texts use a different word, so converting characters alone is not enough.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: '地點',
    nature: '自然',
    sound: '聲音',
    craft: '手藝',
    light: '光',
    game: '遊戲',
  },
  elementsA: {
    lighthouse: '燈塔',
    train: '夜行列車',
    teahouse: '茶館',
    beehive: '蜂巢',
    orchestra: '交響樂團',
    greenhouse: '溫室',
    library: '圖書館',
    tide: '退潮',
  },
  elementsB: {
    origami: '摺紙',
    neon: '霓虹',
    jazz: '爵士',
    moss: '苔蘚',
    chess: '西洋棋',
    stamps: '郵票',
    clockwork: '發條',
    fog: '霧',
  },
};
