import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Également copié dans le presse-papiers',
  fallbackToast: 'Copié dans le presse-papiers',
  failedToast: 'Impossible de partager ou de copier. Réessayez',
  defaultReportTitle: 'Rapport d’analyse',
  exportReportDialog: 'Partager le rapport',
  reportShareSuccess: 'Rapport également copié, prêt à coller',
  reportShareFallback: 'Rapport copié, prêt à coller',
};
