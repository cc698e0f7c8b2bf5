import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * No share sheet of Android tells whether the user went through with it. The texts after a share hold either way:
 * what was offered lies on the clipboard too.
 */
export const SHARE_TEXTS = defineTexts('share', {
  successToast: 'Also copied to the clipboard',
  fallbackToast: 'Copied to the clipboard',
  failedToast: 'Couldn’t share or copy. Please try again.',
  defaultReportTitle: 'Analysis report',
  exportReportDialog: 'Share report',
  reportShareSuccess: 'Report also copied, ready to paste',
  reportShareFallback: 'Report copied, ready to paste',
  shareAppDialog: 'Share {name}',
  shareAppSuccess: 'App details also copied, ready to paste',
  shareAppFallback: 'App details copied, ready to paste',
  shareWorkDialog: 'Share {name}',
  shareWorkSuccess: 'Text and link also copied, ready to paste',
  shareWorkFallback: 'Text and link copied, ready to paste',
});
