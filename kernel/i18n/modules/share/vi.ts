/*
 * Vietnamese wording for the share feature: outcome toasts, dialog titles and a default title for
 * reports.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * "Cũng" ("also") marks the Success texts, where copying accompanies the share; the Fallback texts
 * open with "Đã sao chép" and report the copy alone. Keep {name} untranslated in both dialog
 * titles, since it is a placeholder.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Cũng đã sao chép vào bảng nhớ tạm',
  fallbackToast: 'Đã sao chép vào bảng nhớ tạm',
  failedToast: 'Không thể chia sẻ hay sao chép. Hãy thử lại',
  defaultReportTitle: 'Báo cáo phân tích',
  exportReportDialog: 'Chia sẻ báo cáo',
  reportShareSuccess: 'Báo cáo cũng đã được sao chép, có thể dán ngay',
  reportShareFallback: 'Đã sao chép báo cáo, có thể dán ngay',
  shareAppDialog: 'Chia sẻ {name}',
  shareAppSuccess: 'Thông tin ứng dụng cũng đã được sao chép, có thể dán ngay',
  shareAppFallback: 'Đã sao chép thông tin ứng dụng, có thể dán ngay',
  shareWorkDialog: 'Chia sẻ {name}',
  shareWorkSuccess: 'Văn bản và liên kết cũng đã được sao chép, có thể dán ngay',
  shareWorkFallback: 'Đã sao chép văn bản và liên kết, có thể dán ngay',
};
