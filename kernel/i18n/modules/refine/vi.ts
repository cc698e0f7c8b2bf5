/*
 * Supplies Vietnamese prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Hãy viết lại" names no object, so the opening sentence must supply tin nhắn and end in a space.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Tin nhắn yêu cầu một tác phẩm thuộc loại “{kind}”. ',
  createDefault: 'Tin nhắn yêu cầu tạo ra một thứ gì đó. ',
  noteChat: 'Tin nhắn thuộc cuộc trò chuyện về một ghi chú của người dùng. ',
  assistantChat: 'Tin nhắn gửi cho trợ lý. ',
  instruction:
    'Hãy viết lại bằng cùng ngôn ngữ thành một yêu cầu rõ ràng và đầy đủ. Giữ mọi mong muốn, sự kiện, tên, con số và liên kết, không tự thêm gì và không thực hiện yêu cầu. Dùng ít hơn 8000 ký tự. Chỉ trả lời bằng yêu cầu đã viết lại, không có dấu ngoặc kép hay lời bình.',
};
