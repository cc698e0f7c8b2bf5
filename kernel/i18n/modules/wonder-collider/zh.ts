/*
 * Simplified Chinese wording for category labels and two element lists, typed against the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Chess is 国际象棋, since 象棋 alone would mean Chinese chess. Train and tide are narrowed to a night
 * train and an ebbing tide.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: '地点',
    nature: '自然',
    sound: '声音',
    craft: '手艺',
    light: '光',
    game: '游戏',
  },
  elementsA: {
    lighthouse: '灯塔',
    train: '夜行列车',
    teahouse: '茶馆',
    beehive: '蜂巢',
    orchestra: '交响乐团',
    greenhouse: '温室',
    library: '图书馆',
    tide: '退潮',
  },
  elementsB: {
    origami: '折纸',
    neon: '霓虹',
    jazz: '爵士',
    moss: '苔藓',
    chess: '国际象棋',
    stamps: '邮票',
    clockwork: '发条',
    fog: '雾',
  },
};
