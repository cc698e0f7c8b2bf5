/*
 * Traditional Chinese wording for the share feature's toasts, dialog titles and default report
 * title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * 也已 ("also already") marks Success texts, plain 已 the Fallback ones. Keep the {name} placeholder
 * unchanged.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: '內容也已複製到剪貼簿',
  fallbackToast: '已複製到剪貼簿',
  failedToast: '分享和複製都沒成功，請再試一次',
  defaultReportTitle: '分析報告',
  exportReportDialog: '分享報告',
  reportShareSuccess: '報告也已複製，可直接貼上',
  reportShareFallback: '報告已複製，可直接貼上',
  shareAppDialog: '分享 {name}',
  shareAppSuccess: '應用程式資訊也已複製，可直接貼上',
  shareAppFallback: '應用程式資訊已複製，可直接貼上',
  shareWorkDialog: '分享 {name}',
  shareWorkSuccess: '文字和連結也已複製，可直接貼上',
  shareWorkFallback: '文字和連結已複製，可直接貼上',
};
