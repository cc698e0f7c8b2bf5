/*
 * Turkish canvas title, typed by the English 'artCanvas' definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ART_CANVAS_TEXTS } from './en';

export const artCanvas: TextsOf<typeof ART_CANVAS_TEXTS> = {
  title: 'Özgün dijital sanat tuvali',
};
