import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Byggd på ett ögonblick',
  tags: {
    casual: 'Underhållning',
    utility: 'För vardagen',
    productivity: 'Produktivitet',
    smartApp: 'Smart app',
  },
};
