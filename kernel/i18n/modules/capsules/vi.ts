/*
 * Contains the Vietnamese wording for the capsule picker, covering its step names, buttons,
 * choices and the request built from them. What the user reads on a choice is its label and hint;
 * the remaining field or fields of that choice are written to be read inside the prompt sentence.
 * Typing the object from the English texts ties its keys to that language, leaving only the values
 * to translate.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Labels drop the counting word that the sentence needs, so the noun restores it: "Bài viết" is
 * displayed, "một bài viết" is inserted. Postcard, tender and notes give "Tạo một bài viết cho
 * “một người bạn ở xa”: giọng dịu dàng, chi tiết hơn phán xét, câu ngắn cũng được. Có một nơi, một
 * mùi hương và một bất ngờ." The quotation marks around the scene belong to the template, so a
 * scene must not add its own.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Gói tình huống',
  sub: 'Chọn một tình huống, hai chạm là có kế hoạch',
  flowSub: 'Hai chạm chọn giọng điệu, rồi bắt đầu',
  stepMood: 'Tâm trạng',
  stepShape: 'Hình thức',
  stepReady: 'Bắt đầu',
  moodTitle: 'Tâm trạng nào',
  shapeTitle: 'Hình thức nào',
  readyTitle: 'Kế hoạch đã sẵn sàng',
  launch: 'Bắt đầu thôi',
  back: 'Quay lại',
  restart: 'Chọn lại',
  prompt: 'Tạo {noun} cho “{scene}”: {line}. {brief}',
  seeds: {
    study: {
      label: 'Giờ học',
      hint: 'Tập trung mà không cằn nhằn',
      scene: 'một giờ học',
      brief: 'Giúp tôi đi tiếp và không đòi sự chú ý.',
    },
    commute: {
      label: 'Trên đường',
      hint: 'Mười trạm, một ý tưởng',
      scene: 'chuyến đi làm',
      brief: 'Vừa trong mười phút và một bàn tay.',
    },
    gift: {
      label: 'Món quà nhỏ',
      hint: 'Cho người bạn quý',
      scene: 'sinh nhật một người bạn',
      brief: 'Nói một điều thật về hai chúng tôi.',
    },
    kickoff: {
      label: 'Khởi động',
      hint: 'Cả đội lên đường',
      scene: 'ngày đầu của dự án mới',
      brief: 'Sau đó ai cũng biết vì sao nó đáng làm.',
    },
    postcard: {
      label: 'Bưu thiếp',
      hint: 'Từ nơi bạn đang ở',
      scene: 'một người bạn ở xa',
      brief: 'Có một nơi, một mùi hương và một bất ngờ.',
    },
    deepdive: {
      label: 'Đào sâu',
      hint: 'Một câu hỏi, đến tận đáy',
      scene: 'một câu hỏi không buông tha tôi',
      brief: 'Bắt đầu đơn giản và kết thúc ở nơi không ngờ.',
    },
  },
  moods: {
    tender: {
      label: 'Dịu dàng',
      hint: 'Chi tiết hơn phán xét',
      line: 'giọng dịu dàng, chi tiết hơn phán xét, câu ngắn cũng được',
    },
    cool: {
      label: 'Điềm tĩnh',
      hint: 'Bỏ bớt tính từ',
      line: 'tiết chế và có cấu trúc, bỏ tính từ thừa',
    },
    bright: {
      label: 'Tươi sáng',
      hint: 'Hơi ngớ ngẩn cũng hay',
      line: 'tươi sáng và nhanh gọn, chút ngớ ngẩn được chào đón',
    },
  },
  shapes: {
    visual: {
      label: 'Tác phẩm',
      hint: 'Điều nhìn thấy',
      noun: 'một tác phẩm hình ảnh',
    },
    music: {
      label: 'Bản nhạc',
      hint: 'Bản để nghe',
      noun: 'một bản nhạc',
    },
    manga: {
      label: 'Bảng phân cảnh',
      hint: 'Bản để xem',
      noun: 'một bảng phân cảnh',
    },
    video: {
      label: 'Phim ngắn',
      hint: 'Bản biết chuyển động',
      noun: 'một phim ngắn',
    },
    notes: {
      label: 'Bài viết',
      hint: 'Bản để viết xong',
      noun: 'một bài viết',
    },
    coding: {
      label: 'Nguyên mẫu',
      hint: 'Bản để mở ra',
      noun: 'một nguyên mẫu ứng dụng',
    },
    assistant: {
      label: 'Bản tóm tắt',
      hint: 'Bản để dùng lại',
      noun: 'một bản tóm tắt',
    },
  },
};
