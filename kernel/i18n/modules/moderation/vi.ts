/*
 * Vietnamese wording for rejected words, the community guidelines and the blocking of creators,
 * held as plain strings, a list of title and body pairs, and functions for the messages that carry
 * a value.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The annotation checks this object against the type derived from the English texts. Both imports
 * are type-only, so they are erased and this module loads nothing from en.ts at run time.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Tin nhắn có từ không được phép dùng ở đây',
  // The word goes in unchanged between curly quotes: 'spam' gives Từ “spam” không được phép dùng ở
  // đây, and an empty word leaves an empty pair of quotes.
  blockedWithWord: (word: string) => `Từ “${word}” không được phép dùng ở đây`,
  guidelineFootnote: 'Nội dung bạn tạo phải tuân theo nguyên tắc cộng đồng',
  publishComplianceNote: 'Khi đăng, bạn đồng ý với nguyên tắc cộng đồng',
  communityGuidelinesTitle: 'Nguyên tắc cộng đồng',
  communityGuidelinesSub: 'Để ai cũng thấy thoải mái ở đây',
  communityGuidelinesRules: [
    { title: 'Hãy tử tế', body: 'Không quấy rối, thù ghét hay đe dọa bất kỳ ai.' },
    {
      title: 'Giữ an toàn cho mọi người',
      body: 'Không nội dung tình dục, không cổ xúy bạo lực, không gây nguy hiểm cho trẻ em hay người khác.',
    },
    {
      title: 'Chia sẻ những gì của bạn',
      body: 'Chỉ dùng những gì bạn tự làm hoặc được phép dùng. Đừng giả người thật khi chưa có sự đồng ý.',
    },
    {
      title: 'Hãy trung thực',
      body: 'Không lừa đảo, không spam, không tạo nội dung gây hiểu lầm.',
    },
    {
      title: 'Nếu vi phạm',
      body: 'Chúng tôi sẽ gỡ tác phẩm. Người vi phạm nhiều lần có thể mất tài khoản.',
    },
  ],
  communityGuidelinesContactLabel: 'Câu hỏi hoặc báo cáo',
  contactEmailCopied: 'Đã sao chép địa chỉ email',
  copy: 'Sao chép',
  copied: 'Đã sao chép',
  communityGuidelinesIUnderstand: 'Đã hiểu',
  creatorBlocked: 'Đã chặn nhà sáng tạo',
  blockConfirmTitle: 'Chặn nhà sáng tạo này?',
  blockConfirmAction: 'Chặn',
  // The name sits right before a full stop, so a name that itself ends in one shows two.
  blockConfirmBody: (name: string) =>
    `Bạn sẽ không còn thấy nội dung nào từ ${name}. Bạn có thể bỏ chặn trong phần cài đặt.`,
  creatorUnblocked: 'Đã bỏ chặn',
  unblockAction: 'Bỏ chặn',
  blockedListTitle: 'Nhà sáng tạo đã chặn',
  blockedListHint: 'Xem và bỏ chặn những người bạn đã chặn',
  blockedListEmpty: 'Bạn chưa chặn ai',
  // The number follows a colon, so 0 reads Đã chặn: 0.
  blockedCountSub: (count: number) => `Đã chặn: ${count}`,
};
