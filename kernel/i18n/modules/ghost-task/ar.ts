/*
 * Arabic texts for asking permission before an assistant's step in an app, then reporting its
 * progress and outcome.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Most progress lines pair "جارٍ" with a verbal noun, which names no doer and so needs no gender.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'هل تسمح بهذه الخطوة؟',
  confirmDesc: 'يحتاج المساعد إلى موافقتك للمتابعة في هذا التطبيق.',
  deletesDesc: 'ستحذف هذه الخطوة شيئًا في التطبيق.',
  confirmBtn: 'السماح',
  cancelBtn: 'عدم السماح',
  autoRunning: 'جارٍ البدء…',
  inputting: 'جارٍ الكتابة…',
  finalizing: 'جارٍ الضغط…',
  sensing: 'في انتظار التطبيق…',
  scrolling: 'جارٍ التمرير…',
  verifying: 'جارٍ التحقق…',
  processing: 'جارٍ العمل…',
  completed: 'تم',
  switchedManual: 'التحكم بيدك الآن',
  cancelled: 'تم الإيقاف',
  smoothFinish: 'تعذّر الإكمال',
  cannotStart: 'تعذّر البدء',
};
