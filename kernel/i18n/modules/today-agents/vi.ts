/*
 * Gives the Vietnamese wording for to-do counters, the helper team, the prompt lines and the
 * starter plans. Vietnamese nouns and verbs do not change with number, so one string per key
 * serves a count of 1 as well as a count of 20.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * Counters use a slash instead of a phrase: done 2 and all 5 give "Xong 2/5", so the order of the
 * two slots matters here. pendingTag "chưa xong" includes doneTag "xong", which rules out finding
 * finished steps by substring. The footer repeats "chưa xong" so that the instruction and the tag
 * name the same state.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: 'Xong {done}/{all}',
    tasksMeta: 'Xong {done}/{all}',
    stepTasks: 'Việc',
    stepTovraneActive: '{count} việc có kế hoạch',
    stepAgentAnalysis: 'Lên kế hoạch cho một việc',
    stepSecondBrain: 'Viết báo cáo',
  },
  team: {
    visual: {
      name: 'Họa sĩ minh họa',
      role: 'Biến ý tưởng thành hình ảnh',
    },
    aesthetic: {
      name: 'Cố vấn thiết kế',
      role: 'Chăm chút hình thức và phong cách',
    },
    dev: {
      name: 'Người dựng ứng dụng',
      role: 'Biến kế hoạch thành ứng dụng',
    },
    writer: {
      name: 'Người viết',
      role: 'Tìm từ ngữ phù hợp',
    },
    analyst: {
      name: 'Người nghiên cứu',
      role: 'So sánh, kiểm tra và tóm tắt',
    },
    general: {
      name: 'Người sắp xếp',
      role: 'Giữ cho mọi việc tiến triển',
    },
  },
  seed: {
    header: 'Giúp tôi hoàn thành việc này.',
    taskName: 'Việc cần làm: {title}',
    taskDetail: 'Chi tiết: {body}',
    assignedAgent: 'Agent: {agent}',
    planSection: 'Kế hoạch:\n{plan}',
    footer: 'Hãy bắt đầu từ bước đầu tiên chưa xong và hỏi tôi nếu cần gì.',
    doneTag: 'xong',
    pendingTag: 'chưa xong',
    noSteps: 'Chưa có kế hoạch. Hãy gợi ý vài bước trước.',
  },
  steps: {
    visual: ['Gom ba hình ảnh bạn thích', 'Chọn màu và kích thước', 'Làm bản nháp trong “Tạo”'],
    aesthetic: ['Xem hai ví dụ hay', 'Ghi lại điểm hay của chúng', 'Thử với thiết kế của bạn'],
    collaboration: ['Ghi lại ai tham gia', 'Thống nhất ngày giờ', 'Gửi mọi người bản tóm tắt ngắn'],
    reads: ['Chọn chương', 'Đọc mà không dùng điện thoại', 'Ghi lại ba suy nghĩ'],
    coding: ['Ghi lại nó cần làm được gì', 'Dựng phiên bản nhỏ nhất', 'Thử và sửa lỗi'],
    general: ['Ghi lại “{title}” cần những gì', 'Bắt đầu từ phần nhỏ nhất', 'Xem còn lại gì'],
  },
};
