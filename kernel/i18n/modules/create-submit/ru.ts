/*
 * Russian submit messages; {count} follows a colon, so no noun must agree.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: 'Создаём сразу несколько работ: {count}',
  appQueued: 'Ваше приложение создаётся',
};
