/*
 * Arabic texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The launch tip starts with "and", so it reads as the continuation of a text before it. The
 * seconds abbreviation occurs in both the total and the unit text.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'تطبيقك الجديد',
  statusDeveloping: 'قيد الإنشاء',
  statusReady: 'جاهز',
  statusFailed: 'لم يكتمل',
  cloudDeploying: 'يجري بناء تطبيقك',
  readyPulling: 'تطبيقك جاهز للفتح',
  failedHint: 'تعذّر إكمال هذا التطبيق. حاول إنشاءه من جديد.',
  step1: 'التصميم',
  step2: 'كتابة الشفرة',
  step3: 'الاختبار',
  step4: 'النشر',
  deployDoneTitle: 'اكتمل كل شيء',
  stopwatchLiveTitle: 'الوقت حتى الآن',
  stopwatchDoneTitle: 'الوقت المستغرق',
  stopwatchDoneTotal: '{sec} ث إجمالًا',
  secondsUnit: 'ث',
  deployPendingDesc: 'معظم العمل يتم تلقائيًا',
  deployDoneDesc: 'بُني واختُبر وأصبح في مكانه',
  launchBtnReady: 'فتح التطبيق',
  launchTipReadyPrompt: 'وسيُفتح تلقائيًا بعد لحظات',
  launchWaitingHint: 'يمكنك مغادرة هذه الشاشة، وسيستمر إنشاء تطبيقك.',
  btnBackHistory: 'رجوع',
  btnExplore: 'استكشاف',
};
