/*
 * Supplies the Vietnamese wording for the assistant: the prompt pieces written for the model, plus
 * the labels, notices and empty states shown to the user. It is a plain constant with no logic.
 * Both imports are type-only, so loading this table does not pull in the English one at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The strings under chat.prompt instruct the model, so rewording them changes how it behaves, not
 * just what a user reads. The improve text forbids claiming that something was changed, and the
 * blocks text ends in a colon because the JSON shape it mentions has to follow it. resendNotice
 * quotes the label “Thử lại”, so the wording must stay equal to the button the user sees.
 * aboutBody is a list, one sentence per entry.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Bạn là trợ lý của Orvanta, ứng dụng nơi mọi người trò chuyện, tạo hình ảnh, nhạc, video và ứng dụng nhỏ, đồng thời lưu ghi chú và việc cần làm. Hãy thân thiện, rõ ràng, ngắn gọn và trả lời bằng ngôn ngữ của người dùng.',
      thread: {
        chat: 'Trả lời câu hỏi, giúp lên kế hoạch và sáng tạo. Nếu yêu cầu chưa rõ, hãy hỏi một câu ngắn.',
        improve:
          'Cuộc trò chuyện này dành để cải thiện Orvanta. Biến mỗi mong muốn thành một đề xuất rõ ràng kèm các bước tiếp theo và không bao giờ nói rằng điều gì đó đã được thay đổi.',
        notifs:
          'Cuộc trò chuyện này nói về thông báo và lời nhắc. Giải thích ý nghĩa của chúng và việc nên làm tiếp theo.',
        swarm:
          'Xem xét câu hỏi từ nhiều góc độ, mỗi góc dưới tên của một chuyên gia, và kết thúc bằng một khuyến nghị chung.',
      },
      blocks:
        'Viết bằng Markdown. Khi nút bấm hoặc thẻ hữu ích hơn lời nói, chỉ trả lời bằng JSON này, không có khối mã và chỉ gồm các khối cần thiết. Chỉ nhắc đến một ứng dụng khi bạn đã được cho biết id của nó:',
    },
    resendNotice: 'Tin nhắn này vẫn đang chờ trả lời. Chạm “Thử lại” để gửi lại.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Không tìm thấy đoạn chat',
    pickBody:
      'Liên kết này không dẫn tới đoạn chat nào. Mọi đoạn chat của bạn đều nằm trong trợ lý.',
    pickAction: 'Mở trợ lý',
    pickActionReading: 'Mở trợ lý với mọi đoạn chat của bạn',
  },
  send: {
    stillReplying: 'Chờ chút, câu trả lời vẫn đang được viết',
    warmingUp: 'Trợ lý đang chuẩn bị, hãy thử lại sau giây lát',
  },
  sections: {
    railLabel: 'Chat và công cụ',
    label: { history: 'Lịch sử', feedback: 'Góp ý', more: 'Thêm' },
  },
  historySection: {
    listA11y: 'Các đoạn chat trước đây',
    blankTitle: 'Chưa có đoạn chat',
    blankBody: 'Gửi một tin nhắn và bạn sẽ thấy nó ở đây.',
    backLabel: 'Tất cả đoạn chat',
    detailA11y: 'Toàn bộ đoạn chat này',
  },
  moreSection: {
    prefsTitle: 'Tùy chọn',
    fabLabel: 'Nút trợ lý',
    fabHint: 'Trợ lý luôn cách một chạm trên mọi màn hình',
    hapticLabel: 'Rung',
    hapticHint: 'Rung nhẹ khi bạn nhấn',
    aboutTitle: 'Về trợ lý',
    aboutBody: [
      'Trợ lý có thể mắc lỗi. Hãy kiểm tra điều quan trọng.',
      'Các đoạn chat chỉ được lưu cho tài khoản của bạn.',
    ],
  },
};
