/*
 * Indonesian text for a quick-creation label and four category tags, the tags grouped under one
 * key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Jadi dalam sekejap',
  tags: {
    casual: 'Hiburan',
    utility: 'Bantuan sehari-hari',
    productivity: 'Produktivitas',
    smartApp: 'Aplikasi pintar',
  },
};
