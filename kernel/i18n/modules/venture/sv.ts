/*
 * Gives the Swedish venture title, shaped by the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { VENTURE_TEXTS } from './en';

export const venture: TextsOf<typeof VENTURE_TEXTS> = {
  title: 'Startupaccelerator',
};
