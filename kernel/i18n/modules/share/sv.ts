/*
 * Swedish wording for the share feature, holding outcome toasts, dialog titles and a default
 * report title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * "Också" distinguishes Success from Fallback. The participle agrees with its subject: "Rapporten
 * är kopierad" but "Text och länk är kopierade", so check the ending when a noun changes. Leave
 * {name} as it is.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Också kopierat till urklipp',
  fallbackToast: 'Kopierat till urklipp',
  failedToast: 'Det gick inte att dela eller kopiera. Försök igen',
  defaultReportTitle: 'Analysrapport',
  exportReportDialog: 'Dela rapport',
  reportShareSuccess: 'Rapporten är också kopierad och kan klistras in',
  reportShareFallback: 'Rapporten är kopierad och kan klistras in',
  shareAppDialog: 'Dela {name}',
  shareAppSuccess: 'Appinfo är också kopierad och kan klistras in',
  shareAppFallback: 'Appinfo är kopierad och kan klistras in',
  shareWorkDialog: 'Dela {name}',
  shareWorkSuccess: 'Text och länk är också kopierade och kan klistras in',
  shareWorkFallback: 'Text och länk är kopierade och kan klistras in',
};
