/*
 * Gives the Vietnamese wording for the notes screens, with nesting and keys that follow the type
 * of the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Vietnamese nouns do not change with number, so one string serves any amount: 1 gives “Hiện thêm
 * 1” and 5 gives “Hiện thêm 5”. The same holds for “{most} ký tự” in the length errors, so no
 * plural variants are needed.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Tìm trong ghi chú',
    emptyTitle: 'Không có ghi chú phù hợp',
    emptyBody: 'Không có gì khớp với “{q}”. Thử từ khác, hoặc xóa tìm kiếm.',
    emptyAction: 'Xóa tìm kiếm',
    emptySearchAll: 'Tìm “{q}” ở mọi nơi',
    recentTitle: 'Tìm kiếm gần đây',
    recentClear: 'Xóa',
  },
  listMore: 'Hiện thêm {count}',
  listFold: 'Thu gọn',
  removeTag: 'Gỡ thẻ',
  highlights: '{name} · Điểm chính',
  keyNote: 'Ghi chú quan trọng từ AI',
  aiSuggestions: 'Gợi ý từ AI',
  noteChatAiTitle: 'Trò chuyện ghi chú · Gợi ý từ AI',
  categories: {
    ideas: 'Ý tưởng',
    analysis: 'Phân tích',
    coding: 'Mã',
    writing: 'Viết',
    tasks: 'Công việc',
    reads: 'Đọc sách',
  },
  chatHint: 'Hỏi ý tưởng, bản tóm tắt hoặc bước tiếp theo.',
  tooLong: {
    note: 'Không lưu được: ghi chú dài tối đa {most} ký tự',
    task: 'Không lưu được: việc cần làm dài tối đa {most} ký tự',
    title: 'Không lưu được: tiêu đề dài tối đa {most} ký tự',
  },
};
