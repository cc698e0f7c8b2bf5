import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: '内容也已复制到剪贴板',
  fallbackToast: '已复制到剪贴板',
  failedToast: '分享和复制都没成功，请重试',
  defaultReportTitle: '分析报告',
  exportReportDialog: '分享报告',
  reportShareSuccess: '报告也已复制，可直接粘贴',
  reportShareFallback: '报告已复制，可直接粘贴',
};
