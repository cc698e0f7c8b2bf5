/*
 * Holds the Vietnamese wording for five scene ideas, pairing short display-length texts with a
 * fuller prompt that describes the same scene. The imports vanish on compilation, leaving a plain
 * object with no run-time dependency.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Keys stay in English because the type is derived from WONDER_ALCHEMY_TEXTS; the values alone are
 * translated. Keep desc and prompt in step: in rain, the desc has an umbrella crossing the street,
 * and the prompt makes it yellow, at night, in slow motion.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Chân dung',
    title: 'Ánh sáng cửa sổ',
    desc: 'Một gương mặt, một khung cửa, không mẹo',
    prompt:
      'Chân dung bên khung cửa sổ cao: ánh sáng dịu từ bên trái, nền tối trơn, đôi mắt bình yên',
  },
  desk: {
    tag: 'Thế giới tí hon',
    title: 'Thành phố trên bàn',
    desc: 'Nhà giấy và chiếc đèn làm mặt trời',
    prompt: 'Thành phố giấy tí hon trên bàn gỗ: chiếc đèn là mặt trời, một người đang đi về nhà',
  },
  rain: {
    tag: 'Phim',
    title: 'Mưa, thật chậm',
    desc: 'Một chiếc ô băng qua đường',
    prompt: 'Một cảnh quay chậm ngắn: mưa đêm, chiếc ô vàng băng qua con phố vắng',
  },
  roof: {
    tag: 'Truyện tranh',
    title: 'Đêm trên mái nhà',
    desc: 'Hai người bạn và kính thiên văn',
    prompt:
      'Một trang truyện tranh: hai người bạn trên mái nhà tìm thấy ngôi sao mới bằng kính thiên văn cũ',
  },
  teapot: {
    tag: 'Tĩnh vật',
    title: 'Ấm trà như ngôi sao',
    desc: 'Đồ cũ trong ánh sáng đẹp nhất',
    prompt: 'Một ấm trà cũ móp méo, chụp như báu vật: nền đen, một viền sáng, chút hơi nước',
  },
};
