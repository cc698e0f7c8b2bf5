/*
 * Vietnamese wording for short plans, one group per type of work with its steps in order. Steps
 * done in conversation name the chat with the assistant in full, đoạn chat với trợ lý, and the
 * hand-back steps use the same phrase.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Keep that phrase the same across groups, since it tells the user where to continue. Analysis,
 * writing and coding finish at s2; the other groups have an s3 that returns, decides, checks or
 * confirms.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Ghi lại phong cách và cấu trúc',
    s2: 'Tạo nhạc',
    s3: 'Đưa kế hoạch về đoạn chat với trợ lý',
  },
  visual: {
    s1: 'Ghi lại chủ thể, phong cách và khung hình',
    s2: 'Tạo hình ảnh',
    s3: 'Đưa kế hoạch về đoạn chat với trợ lý',
  },
  video: {
    s1: 'Ghi lại thời lượng, cảnh quay và lời dẫn',
    s2: 'Tạo video',
    s3: 'Đưa kế hoạch về đoạn chat với trợ lý',
  },
  app: {
    s1: 'Ghi lại mục tiêu và ba tính năng của ứng dụng',
    s2: 'Mở một ứng dụng từ Kho ứng dụng',
    s3: 'Quyết định có làm tiếp ứng dụng này không',
  },
  research: {
    s1: 'Ghi lại câu hỏi và điều cần kiểm chứng',
    s2: 'Tìm hiểu trong đoạn chat với trợ lý',
    s3: 'Kiểm tra xem kết quả đã đủ chưa',
  },
  analysis: {
    s1: 'Ghi lại khung phân tích',
    s2: 'Phân tích trong đoạn chat với trợ lý',
  },
  writing: {
    s1: 'Ghi lại thể loại và người đọc',
    s2: 'Viết bản nháp trong đoạn chat với trợ lý',
  },
  coding: {
    s1: 'Ghi lại các ràng buộc kỹ thuật',
    s2: 'Viết kế hoạch hoặc code trong đoạn chat với trợ lý',
  },
  general: {
    s1: 'Ghi lại mục tiêu và giới hạn',
    s2: 'Tìm cách thực hiện trong đoạn chat với trợ lý',
    s3: 'Xác nhận trước khi trả phí hoặc thao tác ở ứng dụng khác',
  },
};
