/*
 * Vietnamese labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * 'đã dùng' and 'đã thêm' separate credits used from credits added. 'Biến động' in defaultTitle
 * means a change either way.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Biến động tín dụng gần đây',
  loading: 'Đang tải…',
  empty: 'Chưa có biến động nào',
  sceneImage: 'Tạo hình ảnh',
  sceneMusic: 'Tạo nhạc',
  sceneComic: 'Tạo truyện tranh',
  sceneChat: 'Trò chuyện với trợ lý',
  sceneRecharge: 'Nạp thêm',
  sceneVipBonus: 'Quà thành viên',
  kindDebit: 'Tín dụng đã dùng',
  kindCredit: 'Tín dụng đã thêm',
  defaultTitle: 'Biến động tín dụng',
  pointsUnit: 'tín dụng',
};
