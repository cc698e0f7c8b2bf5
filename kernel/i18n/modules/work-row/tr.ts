import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Bir anda hazır',
  tags: {
    casual: 'Eğlence',
    utility: 'Günlük yaşam',
    productivity: 'Verimlilik',
    smartApp: 'Akıllı uygulama',
  },
};
