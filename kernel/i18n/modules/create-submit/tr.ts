/*
 * Turkish submit messages; the noun after {count} stays singular, as Turkish requires.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: '{count} eser aynı anda hazırlanıyor',
  appQueued: 'Uygulaman hazırlanıyor',
};
