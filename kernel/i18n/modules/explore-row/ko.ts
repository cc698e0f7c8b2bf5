/*
 * Korean explore row texts; {title} closes the first line, with {body} below.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: 'Orvanta의 ‘{title}’\n{body}',
  defaultAuthor: 'Orvanta 커뮤니티',
  enlarge: '크게 보기',
};
