/*
 * Norwegian wording for the share feature: toasts for each outcome, dialog titles and a default
 * report title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * "Også" is what tells a Success text from its Fallback twin, so keep it in the first and out of
 * the second. The {name} token has to survive edits unchanged, braces included.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Også kopiert til utklippstavlen',
  fallbackToast: 'Kopiert til utklippstavlen',
  failedToast: 'Kunne ikke dele eller kopiere. Prøv igjen',
  defaultReportTitle: 'Analyserapport',
  exportReportDialog: 'Del rapport',
  reportShareSuccess: 'Rapporten er også kopiert og kan limes inn',
  reportShareFallback: 'Rapporten er kopiert og kan limes inn',
  shareAppDialog: 'Del {name}',
  shareAppSuccess: 'Appinfo er også kopiert og kan limes inn',
  shareAppFallback: 'Appinfo er kopiert og kan limes inn',
  shareWorkDialog: 'Del {name}',
  shareWorkSuccess: 'Tekst og lenke er også kopiert og kan limes inn',
  shareWorkFallback: 'Tekst og lenke er kopiert og kan limes inn',
};
