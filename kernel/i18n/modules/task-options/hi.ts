/*
 * Supplies the Hindi labels for task options; "कल" can also mean yesterday, and only its place
 * among due dates makes it tomorrow.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'काम',
    design: 'डिज़ाइन',
    reading: 'पढ़ना',
    coding: 'कोडिंग',
    life: 'जीवन',
    research: 'अनुसंधान',
  },
  due: {
    today: 'आज',
    tomorrow: 'कल',
    weekend: 'सप्ताहांत',
    next_week: 'अगले सप्ताह',
  },
  priority: {
    low: 'कम',
    medium: 'मध्यम',
    high: 'ज़रूरी',
  },
};
