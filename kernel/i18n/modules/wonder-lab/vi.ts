/*
 * Holds the Vietnamese strings for the same activity ids as the Turkish, Traditional and
 * Simplified Chinese tables. Top-level entries cover the section as a whole, and the items map
 * covers the single activities. A reader goes from an id to its record, then to a field or to a
 * position in its slices array. Slices have no ids of their own, so position is the one link
 * between a slice here and its counterpart in another language; paradox-crusher, for example, runs
 * ship, liar, heap in all four. Nothing is computed: the object is complete as soon as the module
 * loads.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Some strings depend on each other within an entry. In dream-director both body and seed say 'bốn
 * cảnh', four scenes, so changing the number in one means changing it in the other. The cyber_lots
 * slices descend from 'Đại cát' through 'Trung cát' to 'Tiểu cát', great to small luck, and
 * reordering them would break that ranking. The liar's line in paradox-crusher uses curly quotes,
 * which need no escaping inside a single-quoted literal; a straight apostrophe there would end the
 * string. Seeds call the user 'tôi', while texts that address the reader say 'bạn'.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Phòng thí nghiệm vui',
  sub: 'Những trò nhỏ để thử khi rảnh một phút',
  hot: 'HOT',
  relax: 'THƯ GIÃN',
  items: {
    'cat-battle': {
      title: 'Thẻ bài mèo',
      body: 'Biến đổi đến khi nó làm trùm',
      cta: 'Chơi',
      seed: 'Vẽ một thẻ sưu tập về chú mèo anh hùng.',
      slices: [
        {
          title: 'Thuyền trưởng Râu',
          text: 'Ngủ suốt trận mà vẫn thắng',
        },
        {
          title: 'Móng Laser',
          text: 'Đuổi theo chấm đỏ của chính mình',
        },
        {
          title: 'Nam tước Lông Xù',
          text: 'Rụng lông lên kẻ địch',
        },
      ],
    },
    'wooden-fish': {
      title: 'Gõ mõ',
      body: 'Gõ, thở, buông',
      cta: 'Gõ',
      seed: 'Soạn một đoạn nhạc lặp êm dịu có tiếng mõ.',
      slices: [
        {
          title: 'Bớt một nỗi lo',
          text: 'Gõ cho việc có thể chờ',
        },
        {
          title: 'Một phút yên',
          text: 'Không phải làm gì cả',
        },
        {
          title: 'Lời cảm ơn nhỏ',
          text: 'Gõ cho người đã tử tế hôm nay',
        },
      ],
    },
    'dream-parser': {
      title: 'Giải mộng',
      body: 'Giấc mơ đó nói gì?',
      cta: 'Giải',
      seed: 'Vẽ một truyện tranh ngắn về một giấc mơ.',
      slices: [
        {
          title: 'Bay',
          text: 'Có gì đó nhẹ hơn trước',
        },
        {
          title: 'Cầu thang vô tận',
          text: 'Bạn muốn đến nơi nhanh hơn mức có thể',
        },
        {
          title: 'Chìa khóa thất lạc',
          text: 'Bạn biết câu trả lời, chỉ là chưa tin',
        },
      ],
    },
    'meteor-shower': {
      title: 'Mưa sao băng',
      body: 'Ước một điều',
      cta: 'Xem',
      seed: 'Làm phim ngắn về một đêm có sao băng.',
      slices: [
        {
          title: 'Ngôi sao đầu',
          text: 'Ước điều bạn có thể bắt đầu ngày mai',
        },
        {
          title: 'Hai ngôi cùng lúc',
          text: 'Một điều cho bạn, một điều cho người khác',
        },
        {
          title: 'Ngôi chậm rãi',
          text: 'Cứ từ từ. Nó sẽ chờ.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Một lá cho hôm nay',
      cta: 'Rút',
      seed: 'Viết lời giải ngắn cho một lá tarot.',
      slices: [
        {
          title: 'Ngọn đèn',
          text: 'Ai đó cần điều bạn đã biết',
        },
        {
          title: 'Cây cầu',
          text: 'Hãy nói lời đầu tiên',
        },
        {
          title: 'Khu vườn',
          text: 'Nó lớn khi bạn thôi kéo',
        },
      ],
    },
    'food-scan': {
      title: 'Quét món ăn',
      body: 'Nếm một món bằng mắt',
      cta: 'Nếm',
      seed: 'Viết thẻ công thức cho một món ăn.',
      slices: [
        {
          title: 'Súp cà chua',
          text: 'Nắng, khói, chút mật ong',
        },
        {
          title: 'Cà tím miso',
          text: 'Mặn, caramel, đất ấm',
        },
        {
          title: 'Bánh chanh',
          text: 'Chua, mềm, thơm bơ',
        },
      ],
    },
    'price-agent': {
      title: 'Săn giá',
      body: 'Học cách nhận ra giá tốt',
      cta: 'Tìm',
      seed: 'Giúp tôi tìm mức giá hợp lý, từng bước một.',
      slices: [
        {
          title: 'Giày chạy bộ',
          text: 'Mẫu năm ngoái thường rẻ hơn',
        },
        {
          title: 'Xe đạp cũ',
          text: 'Hỏi lần sửa gần nhất',
        },
        {
          title: 'Tai nghe',
          text: 'Chờ mẫu mới ra mắt',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Hầm ngục pixel',
      body: 'Chuyến phiêu lưu ngắn',
      cta: 'Tung xúc xắc',
      seed: 'Vẽ một căn phòng hầm ngục kiểu pixel.',
      slices: [
        {
          title: 'Cổng Rêu',
          text: 'Một gã khổng lồ muốn nghe câu đố',
        },
        {
          title: 'Sảnh Chìm',
          text: 'Có gì đó ngân nga dưới nước',
        },
        {
          title: 'Rồng Giấy',
          text: 'Chỉ sợ mưa',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Phá nghịch lý',
      body: 'Nghĩ đến khi nó nứt',
      cta: 'Phá',
      seed: 'Viết một bài luận ngắn tháo gỡ một nghịch lý.',
      slices: [
        {
          title: 'Con tàu',
          text: 'Ván nào cũng mới. Vẫn là con tàu đó?',
        },
        {
          title: 'Kẻ nói dối',
          text: '“Tôi đang nói dối.” Có đúng không?',
        },
        {
          title: 'Đống cát',
          text: 'Hạt thứ mấy làm nên đống cát?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Đối thủ tranh luận',
      body: 'Luôn ở phía bên kia',
      cta: 'Tranh luận',
      seed: 'Đứng ở phía đối lập và tranh luận với tôi, mỗi lần một ý.',
      slices: [
        {
          title: 'Dứa trên pizza',
          text: 'Ngọt hợp với mặn',
        },
        {
          title: 'Dậy sớm',
          text: 'Ý hay đến sau nửa đêm',
        },
        {
          title: 'Sách giấy',
          text: 'Không màn hình nào thơm thế',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Biểu tượng một màu',
      body: 'Ít nét, nhiều ý',
      cta: 'Vẽ',
      seed: 'Vẽ một biểu tượng đơn giản bằng một màu.',
      slices: [
        {
          title: 'Cáo ngủ',
          text: 'Ba đường cong là đủ',
        },
        {
          title: 'Ngọn hải đăng',
          text: 'Để ánh sáng trống',
        },
        {
          title: 'Máy bay giấy',
          text: 'Chỉ có nếp gấp',
        },
      ],
    },
    'time-machine': {
      title: 'Cỗ máy thời gian',
      body: 'Trò chuyện với một năm khác',
      cta: 'Lên đường',
      seed: 'Làm hướng dẫn viên thân thiện đến từ thời khác và trả lời câu hỏi của tôi.',
      slices: [
        {
          title: 'Paris, 1900',
          text: 'Thợ bánh mì ngày đầu hội chợ',
        },
        {
          title: 'Năm 2100',
          text: 'Người làm vườn trên nóc thành phố',
        },
        {
          title: 'Ai Cập cổ đại',
          text: 'Thư lại dính mực trên mũi',
        },
      ],
    },
    'dream-director': {
      title: 'Đạo diễn giấc mơ',
      body: 'Giấc mơ trong bốn cảnh',
      cta: 'Quay',
      seed: 'Làm một phim ngắn gồm bốn cảnh.',
      slices: [
        {
          title: 'Chuyến tàu cuối',
          text: 'Ghế trống, một quả bóng đỏ',
        },
        {
          title: 'Tuyết tháng Sáu',
          text: 'Chỉ một đứa trẻ ngước nhìn',
        },
        {
          title: 'Ngôi nhà lộn ngược',
          text: 'Cô rót trà lên trần nhà',
        },
      ],
    },
    'retro-rpg': {
      title: 'Anh hùng hoài cổ',
      body: 'Bạn sẽ là ai?',
      cta: 'Chọn',
      seed: 'Vẽ một anh hùng cho trò nhập vai kiểu cũ.',
      slices: [
        {
          title: 'Kẻ trộm bản đồ',
          text: 'Biết mọi đường trừ đường về nhà',
        },
        {
          title: 'Pháp sư súp',
          text: 'Chữa lành bằng muôi',
        },
        {
          title: 'Hiệp sĩ trầm lặng',
          text: 'Thắng nhờ lắng nghe',
        },
      ],
    },
    zen_breath: {
      title: 'Khoảng thở',
      body: 'Hít, giữ, thở ra',
      cta: 'Thở',
      seed: 'Viết một đoạn văn êm để thở theo.',
      slices: [
        {
          title: 'Bến cảng',
          text: 'Nước lặng, một con thuyền',
        },
        {
          title: 'Khu rừng',
          text: 'Ánh sáng giữa hàng cây',
        },
        {
          title: 'Tuyết đầu mùa',
          text: 'Mọi âm thanh đều êm',
        },
      ],
    },
    cyber_lots: {
      title: 'Quẻ may mắn',
      body: 'Lắc rồi xem',
      cta: 'Lắc',
      seed: 'Viết một lời chiêm tinh ngắn và ấm áp.',
      slices: [
        {
          title: 'Đại cát',
          text: 'Gật đầu với ý tưởng lạ đầu tiên hôm nay',
        },
        {
          title: 'Trung cát',
          text: 'Gọi cho người bạn vừa nghĩ đến',
        },
        {
          title: 'Tiểu cát',
          text: 'Đi đường xa hơn. Đẹp hơn.',
        },
      ],
    },
  },
};
