/*
 * Provides Japanese labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * The train label means a night train and the tide label an ebbing tide, following the English
 * values instead of the shorter keys.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: '場所',
    nature: '自然',
    sound: '音',
    craft: '手仕事',
    light: '光',
    game: 'ゲーム',
  },
  elementsA: {
    lighthouse: '灯台',
    train: '夜行列車',
    teahouse: '茶店',
    beehive: '蜂の巣',
    orchestra: 'オーケストラ',
    greenhouse: '温室',
    library: '図書館',
    tide: '引き潮',
  },
  elementsB: {
    origami: '折り紙',
    neon: 'ネオン',
    jazz: 'ジャズ',
    moss: '苔',
    chess: 'チェス',
    stamps: '切手',
    clockwork: 'ぜんまい',
    fog: '霧',
  },
};
