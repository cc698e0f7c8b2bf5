/*
 * Offers the Vietnamese wording of six debates, each a question with one reply per side, stored as
 * a plain object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Should a question be reworded with its options reversed, a and b must trade places too. In
 * story, reading comes first, so a is about the cast in one's head and b about two hours with
 * popcorn.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Ghế cạnh cửa sổ hay lối đi?',
    a: 'Bay mà không ngắm mây thì còn gì vui.',
    b: 'Tự do là không phải bước qua người lạ.',
  },
  story: {
    question: 'Đọc sách hay xem phim?',
    a: 'Dàn diễn viên trong đầu tôi luôn hoàn hảo.',
    b: 'Hai tiếng, bỏng ngô, rồi cùng nhau khóc.',
  },
  hours: {
    question: 'Dậy sớm hay thức khuya?',
    a: 'Ý hay nhất đến khi mọi người còn ngủ.',
    b: 'Qua nửa đêm thế giới mới thật yên tĩnh.',
  },
  journey: {
    question: 'Về quá khứ hay đến tương lai?',
    a: 'Tôi muốn nghe bà cười khi bà hai mươi tuổi.',
    b: 'Tôi muốn biết rồi mọi chuyện sẽ ra sao.',
  },
  boss: {
    question: 'Mèo có làm sếp giỏi không?',
    a: 'Mục tiêu rõ, nghỉ dài, không tán gẫu.',
    b: 'Kế hoạch nào cũng bị gạt khỏi bàn.',
  },
  trip: {
    question: 'Lên kế hoạch hay cứ thế mà đi?',
    a: 'Một nửa niềm vui là lúc mong chờ.',
    b: 'Nơi đẹp nhất chẳng bao giờ có trong danh sách.',
  },
};
