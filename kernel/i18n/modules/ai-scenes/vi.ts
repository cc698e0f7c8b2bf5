/*
 * Vietnamese names, descriptions and badges for twelve AI task categories, grouped by category id.
 * Code reads them by id and then by field, and gets finished text with no placeholders to replace.
 * The English texts shape the declared type but are not loaded together with this object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Only the values are in Vietnamese; the ids are shared keys and must not be changed here alone.
 * For example, aiScenes.novel.badge gives 'Xây dựng thế giới'. AI comes first in the compound
 * badges, 'AI thị giác' and 'AI giọng nói', following Vietnamese word order. Tone marks carry
 * meaning, so the file has to stay in a Unicode encoding such as UTF-8.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Trò chuyện chung',
    description: 'Trò chuyện tự nhiên bằng nhiều ngôn ngữ và giải đáp mọi thắc mắc',
    badge: 'Đa năng',
  },
  reasoning: {
    name: 'Suy luận sâu',
    description: 'Logic phức tạp, toán học và phân tích từng bước',
    badge: 'Từng bước',
  },
  code: {
    name: 'Lập trình',
    description: 'Ứng dụng, thuật toán, kiểm thử đơn vị và gỡ lỗi',
    badge: 'Full-stack',
  },
  script: {
    name: 'Kịch bản phân cảnh',
    description: 'Phân cảnh, kịch bản, góc máy và âm thanh cho video ngắn',
    badge: 'Chuẩn điện ảnh',
  },
  article: {
    name: 'Bài viết chuyên sâu',
    description: 'Bài công nghệ, báo cáo ngành, thông cáo báo chí và tiểu luận',
    badge: 'Góc nhìn sâu',
  },
  novel: {
    name: 'Truyện và tiểu thuyết',
    description: 'Tiểu thuyết dài, cốt truyện cuốn hút, nhân vật và thế giới',
    badge: 'Xây dựng thế giới',
  },
  music: {
    name: 'Sáng tác nhạc',
    description: 'Bài hát nhiều thể loại, nhạc không lời và MP3 chất lượng cao',
    badge: 'Âm thanh gốc',
  },
  'video-gen': {
    name: 'Tạo video',
    description: 'Từ văn bản thành video, chuyển động máy quay và MP4 sắc nét',
    badge: 'Kết xuất trực tiếp',
  },
  'video-analysis': {
    name: 'Phân tích video',
    description: 'Tách khung hình chính, theo dõi sự kiện và hiểu nội dung video',
    badge: 'Nhiều khung hình',
  },
  vision: {
    name: 'Nhận diện hình ảnh',
    description: 'Nhận diện ảnh, đánh giá giao diện và đọc biểu đồ',
    badge: 'AI thị giác',
  },
  creative: {
    name: 'Tiếp thị sáng tạo',
    description: 'Câu chữ quảng cáo, chiến lược thương hiệu và động não',
    badge: 'Ý tưởng cuốn hút',
  },
  audio: {
    name: 'Giọng nói và âm thanh',
    description: 'Chép lời, nhận dạng âm thanh và hiểu nghĩa giữa các ngôn ngữ',
    badge: 'AI giọng nói',
  },
};
