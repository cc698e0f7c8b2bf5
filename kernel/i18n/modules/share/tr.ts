/*
 * Turkish wording for the share feature, covering outcome toasts, dialog titles and the default
 * report title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * {name} follows "Paylaş:" so that the inserted name needs no accusative suffix, which would vary
 * with its vowels. The separate word "da" or "de" ("also") is the difference between a Success
 * text and its Fallback twin.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Panoya da kopyalandı',
  fallbackToast: 'Panoya kopyalandı',
  failedToast: 'Paylaşılamadı ve kopyalanamadı. Tekrar dene',
  defaultReportTitle: 'Analiz raporu',
  exportReportDialog: 'Raporu paylaş',
  reportShareSuccess: 'Rapor da kopyalandı, yapıştırabilirsin',
  reportShareFallback: 'Rapor kopyalandı, yapıştırabilirsin',
  shareAppDialog: 'Paylaş: {name}',
  shareAppSuccess: 'Uygulama bilgileri de kopyalandı, yapıştırabilirsin',
  shareAppFallback: 'Uygulama bilgileri kopyalandı, yapıştırabilirsin',
  shareWorkDialog: 'Paylaş: {name}',
  shareWorkSuccess: 'Metin ve bağlantı da kopyalandı, yapıştırabilirsin',
  shareWorkFallback: 'Metin ve bağlantı kopyalandı, yapıştırabilirsin',
};
