/*
 * Vietnamese texts for approving an assistant's step in an app, then showing its progress and how
 * it ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * "Đang" marks a running step and "Đã" a finished one, so swapping them would change the state
 * being reported.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Cho phép bước này?',
  confirmDesc: 'Trợ lý cần bạn đồng ý để tiếp tục trong ứng dụng này.',
  deletesDesc: 'Bước này sẽ xóa nội dung trong ứng dụng.',
  confirmBtn: 'Cho phép',
  cancelBtn: 'Không cho phép',
  autoRunning: 'Đang bắt đầu…',
  inputting: 'Đang nhập…',
  finalizing: 'Đang nhấn…',
  sensing: 'Đang chờ ứng dụng…',
  scrolling: 'Đang cuộn…',
  verifying: 'Đang kiểm tra…',
  processing: 'Đang thực hiện…',
  completed: 'Hoàn tất',
  switchedManual: 'Bạn đã tiếp quản',
  cancelled: 'Đã dừng',
  smoothFinish: 'Không thể hoàn tất',
  cannotStart: 'Không thể bắt đầu',
};
