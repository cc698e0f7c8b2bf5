/*
 * Supplies the Vietnamese texts for the cloud services sheet as a constant object shaped by the
 * English table. Since that table is imported for its type alone, a mismatch in structure is a
 * matter for the compiler, and nothing is compared or merged here at runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Each service title does double duty, as a heading and as the value for {service}: the
 * custom_domain title turns the success message into "Đã đặt Tên miền riêng và CDN". A closing
 * full stop in a title would therefore end up inside sentences.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Dịch vụ đám mây',
  availableBalance: 'Số dư khả dụng',
  discountTag: 'giá hội viên',
  btnOrder: 'Đặt',
  btnOrdering: 'Đang đặt…',
  confirmTitle: 'Đặt dịch vụ này?',
  confirmBody: '{service} cho “{app}” có giá {cost} tín dụng.',
  ordered: 'Đã đặt {service}',
  orderFailed: 'Chưa đặt được. Hãy thử lại sau giây lát',
  period: {
    yearly: 'mỗi năm',
    monthly: 'mỗi tháng',
    days: 'trong 7 ngày',
    per_use: 'mỗi lần',
  },
  services: {
    custom_domain: {
      title: 'Tên miền riêng và CDN',
      desc: 'Dùng tên miền của bạn, kèm chứng chỉ và tốc độ tải nhanh',
    },
    vector_storage: {
      title: 'Thêm 100 MB cho kho kiến thức',
      desc: 'Thêm chỗ cho PDF và tài liệu tra cứu',
    },
    dedicated_runtime: {
      title: 'Môi trường riêng tốc độ cao',
      desc: 'Ứng dụng mở ngay, không phải chờ',
    },
    cloud_snapshot: {
      title: 'Bản sao đám mây và đồng bộ',
      desc: 'Bản sao mã hóa trên mọi thiết bị, khôi phục bất cứ lúc nào',
    },
    spotlight_pin: {
      title: 'Vị trí nổi bật (7 ngày)',
      desc: 'Ứng dụng của bạn ở đầu Kho ứng dụng trong 7 ngày',
    },
    source_export: {
      title: 'Xuất mã nguồn và container',
      desc: 'Toàn bộ mã nguồn web và gói Docker',
    },
  },
};
