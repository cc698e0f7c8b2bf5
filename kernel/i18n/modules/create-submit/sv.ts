/*
 * Swedish submit messages; "verk" reads the same for one or several works.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: 'Skapar {count} verk samtidigt',
  appQueued: 'Din app håller på att skapas',
};
