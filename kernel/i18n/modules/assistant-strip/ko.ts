/*
 * Korean app-finding text, with casual sample questions and a prefix that carries its own trailing
 * space.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: '앱 찾기',
  prompts: [
    '더치페이할 때 쓸 앱이 있어?',
    '한 주 계획을 세우기 좋은 앱은?',
    '공부에 도움이 되는 앱은?',
  ],
  searchPrefix: '찾는 중: ',
};
