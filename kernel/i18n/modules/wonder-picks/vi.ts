/*
 * Provides the Vietnamese wonder picks, reading the English texts for their type alone and so
 * adding no import at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Pronouns separate the two voices: "bạn" addresses the reader in titles and bodies, "tôi" is the
 * reader speaking in the prompts. The collision prompt needs neither, as it asks for an essay on a
 * general subject.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Chọn sẵn',
  signature: {
    title: 'Dấu ấn âm thanh của bạn',
    body: 'Hai giây mở đầu mọi tác phẩm của bạn',
    prompt:
      'Tạo dấu ấn âm thanh hai giây cho tác phẩm của tôi: một mô típ, một hơi thở, nhẹ và dễ nhận ra.',
  },
  threeframe: {
    title: 'Câu cửa miệng trong ba khung',
    body: 'Điều bạn luôn nói đã là một câu chuyện',
    prompt:
      'Lấy một câu tôi hay nói và vẽ thành ba khung: trước khi nói, đúng lúc nói, và sự im lặng sau đó.',
  },
  dossier: {
    title: 'Hồ sơ cho một câu hỏi dài',
    body: 'Thêm một dòng khi nó trở lại, không vội kết luận',
    prompt:
      'Mở hồ sơ cho câu hỏi tôi luôn quay lại: câu hỏi, ba điều đã biết, hai nghi ngờ và để trống kết luận.',
  },
  collision: {
    title: 'Chỉ huy dàn nhạc × đồng thuận phân tán',
    body: 'Khả năng chịu lỗi Byzantine trong các chương đa thanh',
    prompt: 'Viết một bài luận áp dụng cách chỉ huy dàn nhạc vào mạng phân tán.',
  },
};
