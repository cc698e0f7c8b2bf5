/*
 * Vietnamese wording for category labels and two element lists, plain constant data that takes its
 * required shape from the English texts through a type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Values are display text and may run to several words where the key is one: tide becomes the
 * three-word phrase for an ebbing tide, and train becomes a night train.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Nơi chốn',
    nature: 'Thiên nhiên',
    sound: 'Âm thanh',
    craft: 'Thủ công',
    light: 'Ánh sáng',
    game: 'Trò chơi',
  },
  elementsA: {
    lighthouse: 'Hải đăng',
    train: 'Tàu đêm',
    teahouse: 'Quán trà',
    beehive: 'Tổ ong',
    orchestra: 'Dàn nhạc',
    greenhouse: 'Nhà kính',
    library: 'Thư viện',
    tide: 'Thủy triều rút',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Rêu',
    chess: 'Cờ vua',
    stamps: 'Tem thư',
    clockwork: 'Đồng hồ',
    fog: 'Sương mù',
  },
};
