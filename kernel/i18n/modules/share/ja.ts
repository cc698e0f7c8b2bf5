/*
 * Japanese texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * Success texts say "コピー済みです" (already copied), Fallback texts "コピーしました" (copied just now). The
 * brackets 「」 around {name} belong to the title.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'クリップボードにもコピーしました',
  fallbackToast: 'クリップボードにコピーしました',
  failedToast: '共有もコピーもできませんでした。もう一度お試しください',
  defaultReportTitle: '分析レポート',
  exportReportDialog: 'レポートを共有',
  reportShareSuccess: 'レポートはコピー済みです。貼り付けて使えます',
  reportShareFallback: 'レポートをコピーしました。貼り付けて使えます',
  shareAppDialog: '「{name}」を共有',
  shareAppSuccess: 'アプリの情報はコピー済みです。貼り付けて使えます',
  shareAppFallback: 'アプリの情報をコピーしました。貼り付けて使えます',
  shareWorkDialog: '「{name}」を共有',
  shareWorkSuccess: 'テキストとリンクはコピー済みです。貼り付けて使えます',
  shareWorkFallback: 'テキストとリンクをコピーしました。貼り付けて使えます',
};
