/*
 * Dutch wording for the share feature, covering result toasts, dialog titles and the default title
 * of a report.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * Success texts say "ook gekopieerd" because the copy came on top of the share, while Fallback
 * texts drop "ook" and report just the copy. {name} is a placeholder and must keep its exact
 * spelling in both dialog titles.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Ook gekopieerd naar het klembord',
  fallbackToast: 'Gekopieerd naar het klembord',
  failedToast: 'Delen en kopiëren is niet gelukt. Probeer het opnieuw',
  defaultReportTitle: 'Analyserapport',
  exportReportDialog: 'Rapport delen',
  reportShareSuccess: 'Rapport ook gekopieerd, klaar om te plakken',
  reportShareFallback: 'Rapport gekopieerd, klaar om te plakken',
  shareAppDialog: '{name} delen',
  shareAppSuccess: 'App-info ook gekopieerd, klaar om te plakken',
  shareAppFallback: 'App-info gekopieerd, klaar om te plakken',
  shareWorkDialog: '{name} delen',
  shareWorkSuccess: 'Tekst en link ook gekopieerd, klaar om te plakken',
  shareWorkFallback: 'Tekst en link gekopieerd, klaar om te plakken',
};
