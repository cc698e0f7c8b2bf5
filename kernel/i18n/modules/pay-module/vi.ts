/*
 * Supplies the Vietnamese wording for the payment panel and its tier cards. A payment in the
 * browser needs the user to come back and ask for a check, whereas a store payment is described as
 * being confirmed by the store, so the two have separate waiting texts. Once a restore finishes,
 * the text gives either a count or names, and a second pair of sentences covers purchases that
 * went to an account used before. The free tier has a name and the paid tiers have a badge
 * instead.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * The English texts decide the structure; a new entry starts there and is then translated here
 * under the same key.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Đăng nhập để xem tín dụng',
    guestBody:
      'Tín dụng và gói hội viên gắn với tài khoản của bạn. Ai cũng xem được giá; sau khi đăng nhập, số dư của bạn hiện ở đây.',
    guestAction: 'Đăng nhập',
    elsewhereTitle: 'Hoàn tất trong ứng dụng tải từ cửa hàng',
    elsewhereBody:
      'Thanh toán trong bản App Store hoặc Google Play. Mọi thứ vào cùng tài khoản này; hạng hội viên và tín dụng đi cùng bạn.',
  },
  hold: {
    current: 'Gói hiện tại',
    holding: 'Bạn đang dùng gói này',
    signIn: 'Đăng nhập để tiếp tục',
    webPayPrefix: 'Mở trang thanh toán an toàn',
    webOpening: 'Đang chuẩn bị thanh toán…',
    webOpened: 'Đã mở trang thanh toán. Trả tiền xong hãy quay lại đây để kiểm tra',
    webVerify: 'Đã trả tiền · Kiểm tra',
    webVerifying: 'Đang kiểm tra…',
    webPending: 'Chưa nhận được. Hãy thanh toán xong rồi kiểm tra lại',
    storePending: 'Cửa hàng đang xác nhận. Bạn sẽ có biên lai ngay khi xong',
    webOpenFailed: 'Không mở được trang thanh toán. Hãy nhấn lại',
    // Only the channel varies, and it closes the sentence, so a long name cannot break up the
    // wording.
    paidVia: (channel) => `Đã trả qua ${channel}`,
    close: 'Đóng',
    closeSettling: 'Đóng, thanh toán vẫn tiếp tục',
    settlingOnClose: 'Đang thanh toán. Bạn sẽ có biên lai khi xong',
    settlingHold: 'Đang thanh toán. Dùng lại được khi xong',
  },
  restore: {
    // Vietnamese has no plural ending, so the number alone carries the quantity: 1 and 3 give the
    // same sentence apart from the digit.
    done: (count) => `Đã khôi phục ${count} giao dịch mua`,
    // The names follow the verb directly, so they should read as a noun phrase, such as the ones
    // built by membership and packs.
    doneNamed: (names) => `Đã khôi phục ${names}`,
    doneNotYours: (count) => `Đã khôi phục ${count} giao dịch mua vào tài khoản bạn dùng trước đó`,
    // The names sit in the middle of this sentence, so they must not bring their own full stop.
    doneNamedNotYours: (names) => `Đã khôi phục ${names} vào tài khoản bạn dùng trước đó`,
    membership: (tier) => `hội viên ${tier}`,
    packs: (count) => `${count} gói tín dụng`,
    // The final 'khác' marks these as other purchases, beyond those already named.
    others: (count) => `${count} giao dịch mua khác`,
    and: '{first} và {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: AI suy luận sâu và tạo ảnh tức thì',
    'Các agent cộng tác và quy trình tự động',
    'Xuất 4K/8K và ngữ cảnh rất dài',
    'Tín dụng không hết hạn, có ngay',
  ],
  tiers: {
    free: {
      name: 'MIỄN PHÍ',
      features: ['Zodoru Diduru cơ bản', 'Ghi chú AI tức thì', 'Đồng bộ đám mây'],
    },
    plus: {
      badge: 'Khởi đầu',
      features: [
        'Miễn phí ứng dụng mini đến $2.00 (200 ZELK)',
        'Thưởng gấp đôi theo năm: +4,800 ZELK',
        'Zodoru Diduru trên mọi thiết bị',
        'Đồng bộ đám mây',
      ],
    },
    pro: {
      badge: '🔥 Phổ biến',
      features: [
        'Miễn phí ứng dụng mini đến $5.00 (500 ZELK)',
        'Thưởng gấp đôi theo năm: +14,400 ZELK',
        'Xuất Zodoru Diduru không giới hạn',
        'Ưu tiên và hơn 1200 tình huống',
      ],
    },
    max: {
      badge: '👑 Cao cấp',
      features: [
        'Miễn phí ứng dụng mini đến $50.00 (5,000 ZELK)',
        'Thưởng gấp đôi theo năm: +48,000 ZELK',
        'Bảng nhóm và trò chuyện AI',
        'Máy chủ riêng ưu tiên cao',
      ],
    },
    ultra: {
      badge: '⚡ Tối đa',
      features: [
        'Miễn phí ứng dụng mini đến $100.00 (10,000 ZELK)',
        '⚡ Thưởng gấp đôi theo năm: +96,000 ZELK',
        'Hỗ trợ máy chủ riêng của bạn',
        'Cố vấn riêng',
      ],
    },
  },
};
