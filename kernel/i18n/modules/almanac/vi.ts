/*
 * Provides the Vietnamese version of the idea cards as one constant object. A card's label,
 * headline and teaser give the idea in a few words, and its prompt spells out the same idea with
 * the details needed to carry it out. Nothing is assembled at runtime, so each string must already
 * be complete and correctly punctuated. Because the imports are types only, the English module
 * serves here as a compile-time contract and not as a fallback for values.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * Typed from the English texts, so the key structure is set there and this object supplies values
 * only. The prompt has to keep the counts announced by the shorter lines: street says "Bốn khung"
 * in the body and "bốn khung" in the prompt, and echo says "năm dòng" in the title and "năm câu"
 * in the prompt. The prompts of parallel and stranger use "tôi", since they are worded as if the
 * user were speaking; changing the pronoun would change whose story or letter it is.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Tập trung',
    title: 'Đồng hồ biết thở',
    body: 'Làm 25 phút rồi hít thở chậm',
    prompt:
      'Tạo đồng hồ tập trung: làm việc 25 phút, nghỉ 5 phút, với một vòng tròn to nhỏ dần như nhịp thở chậm.',
  },
  prototype: {
    kicker: 'Áp phích',
    title: 'Thành phố yên tĩnh về đêm',
    body: 'Một ô cửa sáng, xanh dịu, trời rộng',
    prompt:
      'Vẽ áp phích một thành phố yên tĩnh về đêm: một ô cửa sáng đèn, tông xanh dịu, bầu trời rộng trống và không có chữ.',
  },
  split: {
    kicker: 'Bạn bè',
    title: 'Ai nợ ai bao nhiêu?',
    body: 'Nhập số tiền là chia xong',
    prompt:
      'Tạo một ứng dụng nhỏ để chia tiền với bạn bè: nhập tên và số tiền, ứng dụng cho biết ai trả cho ai với ít lần chuyển nhất.',
  },
  overture: {
    kicker: 'Buổi sáng',
    title: 'Nhạc thức dậy',
    body: 'Bắt đầu nhẹ, kết thúc tươi sáng',
    prompt:
      'Sáng tác một bản nhạc một phút để thức dậy: piano và đàn dây êm dịu, lúc đầu yên ả, cuối bài tươi sáng.',
  },
  street: {
    kicker: 'Truyện tranh',
    title: 'Chú mèo ở tiệm góc phố',
    body: 'Bốn khung và một bất ngờ',
    prompt:
      'Vẽ truyện tranh bốn khung về một chú mèo trông tiệm ở góc phố. Khung cuối có một điều bất ngờ.',
  },
  frequency: {
    kicker: 'Chạy bộ',
    title: 'Nhịp cho cây số cuối',
    body: 'Nhanh, đều, không lời',
    prompt:
      'Sáng tác nhạc nền để chạy bộ: 160 nhịp mỗi phút, trống đều, bass ấm và không có giọng hát.',
  },
  manual: {
    kicker: 'Cẩm nang',
    title: 'Cẩm nang Chủ nhật mưa',
    body: 'Bảy bước cho một ngày vui ở nhà',
    prompt: 'Viết một cẩm nang vui nhộn cho ngày Chủ nhật mưa ở nhà, gồm bảy bước ngắn.',
  },
  silent: {
    kicker: 'Phim ngắn',
    title: 'Bộ phim không lời',
    body: 'Hai người lạ, một chiếc ô',
    prompt:
      'Làm một phim câm ngắn: hai người lạ che chung một chiếc ô dưới mưa. Ánh sáng ấm, máy quay chậm.',
  },
  parallel: {
    kicker: 'Nếu như',
    title: 'Chuyến tàu khác',
    body: 'Một lựa chọn nhỏ, một cuộc đời khác',
    prompt: 'Viết một truyện ngắn về cuộc đời tôi sẽ có nếu hôm đó tôi lên chuyến tàu khác.',
  },
  echo: {
    kicker: 'Tin mới',
    title: 'Cả tuần trong năm dòng',
    body: 'Điều mới, bằng lời dễ hiểu',
    prompt:
      'Tóm tắt những điều mới về công nghệ tuần này trong năm câu dễ hiểu, kèm lý do vì sao quan trọng.',
  },
  stranger: {
    kicker: 'Lá thư',
    title: 'Thư gửi một người lạ',
    body: 'Lời tử tế cho ai đó trên xe buýt',
    prompt: 'Viết một lá thư ngắn và tử tế gửi người lạ ngồi đối diện tôi trên xe buýt.',
  },
  fold: {
    kicker: 'Bốn mùa',
    title: 'Một năm trong mười giây',
    body: 'Một cái cây, bốn mùa',
    prompt: 'Làm một video mười giây về một cái cây qua bốn mùa, luôn nhìn từ cùng một chỗ.',
  },
  roam: {
    kicker: 'Ngoài trời',
    title: 'Đi dạo có nhiệm vụ',
    body: 'Mười điều nhỏ để tìm',
    prompt: 'Viết danh sách mười điều nhỏ để tìm khi đi dạo ở bất kỳ thành phố nào.',
  },
  galaxy: {
    kicker: 'Trời đêm',
    title: 'Đặt tên cho sao mới',
    body: 'Mười hai cái tên, mười hai câu chuyện',
    prompt:
      'Nghĩ tên cho mười hai ngôi sao mới và kể trong một dòng vì sao mỗi ngôi sao có tên đó.',
  },
};
