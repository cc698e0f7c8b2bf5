/*
 * Simplified Chinese explore row texts; the source is named before {title}, reversing English
 * order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: '来自 Orvanta 的“{title}”\n{body}',
  defaultAuthor: 'Orvanta 社区',
  enlarge: '查看大图',
};
