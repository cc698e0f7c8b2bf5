/*
 * Spanish texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * Endings follow the thing copied: "Informe copiado, listo" but "Datos copiados, listos".
 * "También" marks the Success texts, and without it they would read the same as their Fallback
 * twins.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'También copiado en el portapapeles',
  fallbackToast: 'Copiado en el portapapeles',
  failedToast: 'No se pudo compartir ni copiar. Inténtalo de nuevo',
  defaultReportTitle: 'Informe de análisis',
  exportReportDialog: 'Compartir informe',
  reportShareSuccess: 'Informe también copiado, listo para pegar',
  reportShareFallback: 'Informe copiado, listo para pegar',
  shareAppDialog: 'Compartir {name}',
  shareAppSuccess: 'Datos de la app también copiados, listos para pegar',
  shareAppFallback: 'Datos de la app copiados, listos para pegar',
  shareWorkDialog: 'Compartir {name}',
  shareWorkSuccess: 'Texto y enlace también copiados, listos para pegar',
  shareWorkFallback: 'Texto y enlace copiados, listos para pegar',
};
