/*
 * Vietnamese showcase wording: app names, subject areas, and the evolution group's default inputs
 * and toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * "ngày" has no plural form, so daysUnit works with any number. "Đã" marks toastChart as finished
 * and "Đang" marks toastExport as still running; swapping them would reverse the meaning.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Lịch nghỉ lễ',
    ledger: 'Sổ thu chi thông minh',
    todo: 'Quản lý công việc',
    current: 'Ứng dụng hiện tại',
  },
  domains: {
    finance: 'Tài chính và ngân sách',
    focus: 'Quản lý thời gian và tập trung',
    tasks: 'Việc cần làm và ghi chú',
    music: 'Âm nhạc và âm thanh',
    art: 'Cảm hứng và nghệ thuật thị giác',
    calc: 'Tính toán và công cụ khoa học',
  },
  evolution: {
    defaultRequirement: 'Cải thiện chức năng và trải nghiệm ứng dụng',
    defaultMemoItem: 'Mua thực phẩm tươi và trái cây',
    toastChart: 'Đã cập nhật bảng thống kê',
    toastExport: 'Đang xuất báo cáo CSV...',
    daysUnit: 'ngày',
  },
};
