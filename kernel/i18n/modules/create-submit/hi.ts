/*
 * Hindi submit messages; {count} in split stands for the number of works.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: 'एक साथ {count} रचनाएँ बन रही हैं',
  appQueued: 'आपका ऐप बन रहा है',
};
