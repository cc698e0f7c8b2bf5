/*
 * Korean labels for the assistant's status; showcase is worded as a recommended demo.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STATUS_TEXTS } from './en';

export const assistantStatus: TextsOf<typeof ASSISTANT_STATUS_TEXTS> = {
  connected: '연결됨',
  showcase: '추천 데모',
};
