/*
 * Italian texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * Success texts say "anche negli appunti", naming the clipboard so that "anche" clearly refers to
 * the copy; Fallback texts drop the phrase. Endings agree: "Report copiato", "Dettagli copiati".
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Copiato anche negli appunti',
  fallbackToast: 'Copiato negli appunti',
  failedToast: 'Impossibile condividere o copiare. Riprova',
  defaultReportTitle: 'Report di analisi',
  exportReportDialog: 'Condividi report',
  reportShareSuccess: 'Report copiato anche negli appunti, pronto da incollare',
  reportShareFallback: 'Report copiato, pronto da incollare',
  shareAppDialog: 'Condividi {name}',
  shareAppSuccess: 'Dettagli dell’app copiati anche negli appunti, pronti da incollare',
  shareAppFallback: 'Dettagli dell’app copiati, pronti da incollare',
  shareWorkDialog: 'Condividi {name}',
  shareWorkSuccess: 'Testo e link copiati anche negli appunti, pronti da incollare',
  shareWorkFallback: 'Testo e link copiati, pronti da incollare',
};
