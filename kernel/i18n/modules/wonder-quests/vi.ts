/*
 * Vietnamese wording for six creative prompts, each made of a badge naming the medium (image,
 * music, video, comic, writing or app), a title and a one-line description of the task.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Limits live in the prose itself, such as thirty seconds of music or a ten-second film, so
 * changing one means rewording its description.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Ảnh',
    title: 'Cánh cửa cho chú chuột',
    description: 'Vẽ cánh cửa nhỏ nhất thành phố và gợi ý ai sống phía sau',
  },
  kettle: {
    badge: 'Nhạc',
    title: 'Khúc dạo ấm nước',
    description: 'Ba mươi giây nhạc bắt đầu bằng tiếng ấm nước sôi',
  },
  sock: {
    badge: 'Video',
    title: 'Những chiếc tất đi đâu',
    description: 'Phim mười giây về cuộc phiêu lưu lớn của một chiếc tất lạc',
  },
  bus: {
    badge: 'Truyện tranh',
    title: 'Người hùng xe buýt số 9',
    description: 'Bốn khung về người cứu cả buổi sáng bằng một tấm vé thừa',
  },
  moon: {
    badge: 'Bài viết',
    title: 'Thư gửi mặt trăng',
    description: 'Năm dòng kể những gì dạo này trăng đã bỏ lỡ dưới đây',
  },
  plant: {
    badge: 'Ứng dụng',
    title: 'Radio cho cây',
    description: 'Ứng dụng nhỏ chào cây của bạn và nhắc bạn tưới nước',
  },
};
