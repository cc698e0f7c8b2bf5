/*
 * Vietnamese texts for eight app ideas, each with a title, a teaser and a request to build the
 * app. The object is constant data, matched to the English texts by a type and not by any check at
 * run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * The reader is bạn in the stars title but tôi in the prompts, because a prompt is what the reader
 * says. Prompts open with Tạo, and most then describe the app after a colon or comma. Counts are
 * words: ba for the three dice, năm for the five teas. Since năm can also mean year, keep the
 * classifier loại beside it.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Khu vườn tin vui',
    desc: 'Mỗi điều tốt thành một bông hoa',
    prompt:
      'Tạo một ứng dụng web nhỏ: mỗi ngày tôi ghi một điều tốt và nó mọc thành hoa trong vườn.',
  },
  dinner: {
    title: 'Xúc xắc bữa tối',
    desc: 'Hết cảnh “Ăn gì đây?”',
    prompt:
      'Tạo một ứng dụng web nhỏ với ba xúc xắc: món chính, món kèm, gia vị. Một chạm chọn bữa tối.',
  },
  tea: {
    title: 'Hẹn giờ pha trà lịch sự',
    desc: 'Ngân nga thay vì kêu bíp',
    prompt: 'Tạo bộ hẹn giờ cho năm loại trà, kết thúc bằng giai điệu êm dịu.',
  },
  stars: {
    title: 'Chòm sao của riêng bạn',
    desc: 'Nối sao và đặt tên',
    prompt:
      'Tạo một ứng dụng web nhỏ có bầu trời đêm: tôi nối các ngôi sao, đặt tên và hình ở lại đó.',
  },
  plants: {
    title: 'Phiên dịch cây cối',
    desc: 'Cây dương xỉ có điều muốn nói',
    prompt:
      'Tạo một ứng dụng web nhỏ cho cây trong nhà: mỗi cây nói bằng lời của nó khi muốn uống nước.',
  },
  excuses: {
    title: 'Lời thoái thác lịch sự',
    desc: 'Vô hại, ngớ ngẩn, nhã nhặn',
    prompt:
      'Tạo một ứng dụng web nhỏ: mỗi chạm nghĩ ra một lời thoái thác vô hại, ngớ ngẩn và lịch sự.',
  },
  piano: {
    title: 'Đàn piano mưa',
    desc: 'Mỗi giọt là một nốt',
    prompt: 'Tạo một ứng dụng web nhỏ có giọt mưa rơi, và giọt nào tôi chạm sẽ phát ra một nốt.',
  },
  stones: {
    title: 'Sỏi trong túi',
    desc: 'Xếp nỗi lo theo cân nặng',
    prompt:
      'Tạo một ứng dụng web nhỏ: tôi viết nỗi lo lên sỏi, xếp theo cân nặng rồi thả một viên.',
  },
};
