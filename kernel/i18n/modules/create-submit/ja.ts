/*
 * Japanese submit messages; {count} sits directly against its counter 件.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: '{count}件の作品を同時に作成しています',
  appQueued: 'アプリを作成しています',
};
