/*
 * French texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * Endings follow the noun: "Infos copiées, prêtes" but "Texte et lien copiés, prêts". "Également"
 * is what separates a Success text from its Fallback twin.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Également copié dans le presse-papiers',
  fallbackToast: 'Copié dans le presse-papiers',
  failedToast: 'Impossible de partager ou de copier. Réessayez',
  defaultReportTitle: 'Rapport d’analyse',
  exportReportDialog: 'Partager le rapport',
  reportShareSuccess: 'Rapport également copié, prêt à coller',
  reportShareFallback: 'Rapport copié, prêt à coller',
  shareAppDialog: 'Partager {name}',
  shareAppSuccess: 'Infos de l’app également copiées, prêtes à coller',
  shareAppFallback: 'Infos de l’app copiées, prêtes à coller',
  shareWorkDialog: 'Partager {name}',
  shareWorkSuccess: 'Texte et lien également copiés, prêts à coller',
  shareWorkFallback: 'Texte et lien copiés, prêts à coller',
};
