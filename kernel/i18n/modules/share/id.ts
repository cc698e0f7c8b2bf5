/*
 * Indonesian texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * "Juga" (also) is the one word that separates a Success text from its Fallback twin. Keep {name}
 * verbatim, since a translated placeholder would no longer match.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Juga disalin ke papan klip',
  fallbackToast: 'Disalin ke papan klip',
  failedToast: 'Tidak bisa membagikan atau menyalin. Coba lagi',
  defaultReportTitle: 'Laporan analisis',
  exportReportDialog: 'Bagikan laporan',
  reportShareSuccess: 'Laporan juga disalin, siap ditempel',
  reportShareFallback: 'Laporan disalin, siap ditempel',
  shareAppDialog: 'Bagikan {name}',
  shareAppSuccess: 'Info aplikasi juga disalin, siap ditempel',
  shareAppFallback: 'Info aplikasi disalin, siap ditempel',
  shareWorkDialog: 'Bagikan {name}',
  shareWorkSuccess: 'Teks dan tautan juga disalin, siap ditempel',
  shareWorkFallback: 'Teks dan tautan disalin, siap ditempel',
};
