/*
 * Provides Korean labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Labels render the English values: 야간열차 is specifically a night train and 썰물 the ebb, details the
 * keys train and tide omit.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: '장소',
    nature: '자연',
    sound: '소리',
    craft: '공예',
    light: '빛',
    game: '게임',
  },
  elementsA: {
    lighthouse: '등대',
    train: '야간열차',
    teahouse: '찻집',
    beehive: '벌집',
    orchestra: '오케스트라',
    greenhouse: '온실',
    library: '도서관',
    tide: '썰물',
  },
  elementsB: {
    origami: '종이접기',
    neon: '네온',
    jazz: '재즈',
    moss: '이끼',
    chess: '체스',
    stamps: '우표',
    clockwork: '태엽',
    fog: '안개',
  },
};
