/*
 * Arabic texts for getting help with an app: short option labels and the longer prompts that go
 * with them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * {id} appears in promptGuide alone; {title} is in all three prompts.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'هذا التطبيق',
  copilotTitle: 'المساعد',
  optGuide: 'كيف أستخدمه؟',
  optAnalyze: 'بماذا يفيدني؟',
  optRefine: 'تحسينه',
  promptGuide: 'اشرح لي كيف أستخدم {title} (معرّف التطبيق: {id}).',
  promptAnalyze: 'ألقِ نظرة فاحصة على {title}: بماذا يفيد، وماذا ينقصه؟',
  promptRefine: 'ساعدني على تحسين {title}. ما أول شيء ستغيّره؟',
  refineApp: 'تحسين التطبيق',
  openAssistant: 'مساعدة بشأن هذا التطبيق',
};
