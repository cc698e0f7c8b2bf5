/*
 * Arabic texts for picking an app, opening one of its versions and asking for a change.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Arabic runs right to left, so placeholders can appear displaced in an editor; their order in the
 * string is what counts, as in {ver} before {id} in launchingToast.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'اختر تطبيقًا وتصفح إصداراته وقل ما الذي يجب تغييره.',
  idLabel: 'معرّف التطبيق',
  versionLabel: 'الإصدار',
  openVersion: 'فتح الإصدار',
  promptLabel: 'ما الذي يجب تغييره؟',
  promptPlaceholder: 'ملخص أسبوعي وأزرار أكبر',
  evolveAction: 'اطلب تحسينه',
  invalidIdToast: 'اختر تطبيقًا أو أدخل معرّفه أولًا',
  latestLabel: 'الأحدث',
  launchingToast: 'جارٍ فتح {ver}: {id}',
  appTitleVer: 'معاينة، {ver}',
  copiedToast: 'تم نسخ رابط {ver}',
  copyFailedToast: 'تعذّر نسخ الرابط',
  evolveInstructionPrompt: 'حسّن التطبيق {id}: {prompt}',
  evolvePromptLoadedToast: 'طلبك جاهز للإرسال',
  emptyPromptToast: 'قل أولًا ما الذي يجب تغييره',
};
