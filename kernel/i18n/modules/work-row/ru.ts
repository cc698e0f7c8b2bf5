import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_ROW_TEXTS } from './en';

export const workRow: TextsOf<typeof WORK_ROW_TEXTS> = {
  instantGenerated: 'Готово за мгновение',
  tags: {
    casual: 'Для отдыха',
    utility: 'На каждый день',
    productivity: 'Продуктивность',
    smartApp: 'Умное приложение',
  },
};
