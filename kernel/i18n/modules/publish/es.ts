/*
 * Supplies the Spanish publish center title, typed against the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_TEXTS } from './en';

export const publish: TextsOf<typeof PUBLISH_TEXTS> = {
  centerTitle: 'Centro de publicación',
};
