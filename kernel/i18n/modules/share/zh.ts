/*
 * Simplified Chinese wording for the share feature's toasts, dialog titles and default report
 * title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * The extra 也 ("also") is what separates Success texts from Fallback ones. Keep the {name}
 * placeholder unchanged.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: '内容也已复制到剪贴板',
  fallbackToast: '已复制到剪贴板',
  failedToast: '分享和复制都没成功，请重试',
  defaultReportTitle: '分析报告',
  exportReportDialog: '分享报告',
  reportShareSuccess: '报告也已复制，可直接粘贴',
  reportShareFallback: '报告已复制，可直接粘贴',
  shareAppDialog: '分享 {name}',
  shareAppSuccess: '应用信息也已复制，可直接粘贴',
  shareAppFallback: '应用信息已复制，可直接粘贴',
  shareWorkDialog: '分享 {name}',
  shareWorkSuccess: '文字和链接也已复制，可直接粘贴',
  shareWorkFallback: '文字和链接已复制，可直接粘贴',
};
