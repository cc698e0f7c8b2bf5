/*
 * Portuguese wording for the share feature, from dialog titles to the toasts that report how
 * sharing or copying ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * "Também" marks the Success texts, where the copy is an extra. Endings follow the subject:
 * "Relatório" takes "copiado, pronto", whereas "Dados" and "Texto e link" take "copiados,
 * prontos", so changing a noun may mean changing both words.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Também copiado para a área de transferência',
  fallbackToast: 'Copiado para a área de transferência',
  failedToast: 'Não foi possível compartilhar nem copiar. Tente de novo',
  defaultReportTitle: 'Relatório de análise',
  exportReportDialog: 'Compartilhar relatório',
  reportShareSuccess: 'Relatório também copiado, pronto para colar',
  reportShareFallback: 'Relatório copiado, pronto para colar',
  shareAppDialog: 'Compartilhar {name}',
  shareAppSuccess: 'Dados do app também copiados, prontos para colar',
  shareAppFallback: 'Dados do app copiados, prontos para colar',
  shareWorkDialog: 'Compartilhar {name}',
  shareWorkSuccess: 'Texto e link também copiados, prontos para colar',
  shareWorkFallback: 'Texto e link copiados, prontos para colar',
};
