/*
 * Arabic text for an app-finding strip: a default title, three sample questions and a prefix for a
 * search.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_STRIP_TEXTS } from './en';

export const assistantStrip: TextsOf<typeof ASSISTANT_STRIP_TEXTS> = {
  defaultTitle: 'البحث عن تطبيق',
  prompts: [
    'ما التطبيق الذي يقسم الفاتورة؟',
    'ما التطبيقات التي تساعدني في تخطيط أسبوعي؟',
    'ما التطبيق المناسب للتعلّم؟',
  ],
  searchPrefix: 'البحث عن: ',
};
