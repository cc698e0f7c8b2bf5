/*
 * Gives the Thai title, three example questions and search prefix, whose trailing space separates
 * the query.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'หาแอป',
  prompts: ['แอปไหนช่วยหารค่าอาหารได้', 'แอปไหนช่วยวางแผนทั้งสัปดาห์', 'แอปไหนดีสำหรับการเรียน'],
  searchPrefix: 'กำลังหา: ',
};
