/*
 * Japanese app-finding text; the prefix ends in a full-width colon, which needs no space after it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'アプリを探す',
  prompts: [
    '割り勘に使えるアプリは？',
    '1週間の予定を立てるのに役立つアプリは？',
    '勉強に向いているアプリは？',
  ],
  searchPrefix: '検索中：',
};
