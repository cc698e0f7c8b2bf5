/*
 * Indonesian labels for the assistant's two status texts, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STATUS_TEXTS } from './en';

export const assistantStatus: TextsOf<typeof ASSISTANT_STATUS_TEXTS> = {
  connected: 'Terhubung',
  showcase: 'Pameran Pilihan',
};
