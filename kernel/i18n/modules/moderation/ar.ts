/*
 * Supplies the Arabic wording for word blocking, the community guidelines and blocking or
 * unblocking a creator. Most entries are fixed strings, while three functions build a sentence
 * around a word, a name or a count. Both imports are type-only and vanish at runtime, so loading
 * this table does not load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'تحتوي رسالتك على كلمة غير مسموح بها هنا',
  // Guillemets are mirrored in right-to-left display, so the source keeps logical order: opening
  // mark, word, closing mark.
  blockedWithWord: (word: string) => `الكلمة «${word}» غير مسموح بها هنا`,
  guidelineFootnote: 'يجب أن يلتزم ما تنشئه بإرشادات المجتمع',
  publishComplianceNote: 'بالنشر، أنت توافق على إرشادات المجتمع',
  communityGuidelinesTitle: 'إرشادات المجتمع',
  communityGuidelinesSub: 'ليشعر الجميع بالراحة هنا',
  communityGuidelinesRules: [
    { title: 'كن لطيفًا', body: 'لا مضايقات ولا كراهية ولا تهديدات.' },
    {
      title: 'حافظ على سلامة الآخرين',
      body: 'لا محتوى جنسيًا ولا تمجيد للعنف ولا شيء يعرّض الأطفال أو غيرهم للخطر.',
    },
    {
      title: 'شارك ما هو لك',
      body: 'استخدم فقط ما صنعته أو ما يحق لك استخدامه. لا تقلّد أشخاصًا حقيقيين دون موافقتهم.',
    },
    { title: 'كن صادقًا', body: 'لا احتيال ولا رسائل مزعجة ولا محتوى يهدف إلى التضليل.' },
    { title: 'عند مخالفة القواعد', body: 'نزيل العمل. ومن يكرر المخالفة قد يفقد حسابه.' },
  ],
  communityGuidelinesContactLabel: 'أسئلة أو بلاغات',
  contactEmailCopied: 'تم نسخ عنوان البريد',
  copy: 'نسخ',
  copied: 'تم النسخ',
  communityGuidelinesIUnderstand: 'فهمت',
  creatorBlocked: 'تم حظر المبدع',
  blockConfirmTitle: 'هل تريد حظر هذا المبدع؟',
  blockConfirmAction: 'حظر',
  blockConfirmBody: (name: string) =>
    `لن ترى أي شيء من ${name} بعد الآن. يمكنك إلغاء الحظر من الإعدادات.`,
  creatorUnblocked: 'تم إلغاء الحظر',
  unblockAction: 'إلغاء الحظر',
  blockedListTitle: 'المبدعون المحظورون',
  blockedListHint: 'عرض من حظرتهم وإلغاء حظرهم',
  blockedListEmpty: 'لم تحظر أحدًا',
  // The number follows a colon because Arabic nouns change form with the count; 3 gives
  // "المحظورون: 3".
  blockedCountSub: (count: number) => `المحظورون: ${count}`,
};
