/*
 * Vietnamese sample requests for the assistant, constant text that takes its keys from the type of
 * the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The user speaks as "tôi" where a pronoun is needed, as in "Cho tôi ba lựa chọn", so the prompts
 * read as the user's own words.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Sáng tác một bài hát êm dịu cho tối nay.',
    visual: 'Vẽ một phong cảnh yên bình lúc bình minh.',
    video: 'Làm một video ngắn về sóng trên bãi biển.',
    coding: 'Tạo cho tôi một ứng dụng nhỏ để chia hóa đơn.',
    writing: 'Viết một lời cảm ơn ngắn cho một người bạn.',
    analysis: 'So sánh làm việc tại nhà với làm ở văn phòng.',
    options: 'Cho tôi ba lựa chọn cho tối nay.',
    card: 'Cho tôi xem một ý tưởng cho hôm nay dưới dạng thẻ.',
    miniapp: 'Gợi ý cho tôi một ứng dụng nhỏ.',
  },
};
