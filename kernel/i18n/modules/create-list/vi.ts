/*
 * Vietnamese wording for the create list, covering failed loads, star removal with undo, row
 * retries and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * {count} ends listMore, with no noun after it: 5 gives "Hiện thêm 5".
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Tác phẩm của bạn chưa tải xong',
  unreadBody: 'Tất cả vẫn còn đó, chỉ là lần này chưa lấy được. Hãy thử lại.',
  unreadAction: 'Tải lại',
  unstarFailed: 'Không bỏ được dấu sao. Vui lòng thử lại',
  unstarUndo: 'Hoàn tác',
  unstarRestored: 'Đã trở về vị trí cũ',
  unstarRestoreFailed: 'Không đưa lại được. Vui lòng thử lại',
  rowRetry: 'Làm lại',
  rowRetrying: 'Đang xếp hàng',
  listMore: 'Hiện thêm {count}',
  listFold: 'Thu gọn',
};
