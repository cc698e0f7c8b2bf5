/*
 * Vietnamese status lines for store work in progress, keyed by purchase or restore.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'Cửa hàng vẫn đang xử lý một giao dịch mua',
    restore: 'Giao dịch mua của bạn vẫn đang được khôi phục',
  },
};
