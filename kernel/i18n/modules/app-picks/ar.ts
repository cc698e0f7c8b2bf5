/*
 * Arabic wording for a list of suggested apps: headings that say what the suggestions rest on, a
 * reason for a single app, short tags and a reply when nothing fits.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Summaries end in a colon because a list is meant to follow. {word} and {area} stand in « »,
 * while {app} stands bare. The placeholders are Latin text inside right-to-left sentences, so an
 * editor may display them out of order; check the stored order after an edit.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'مميز',
    searchMatch: 'مطابقة البحث',
    frequentlyUsed: 'الأكثر استخداماً',
    myCreation: 'من ابتكاري',
    defaultSubtitle: 'تطبيق مصغر مميز',
  },
  featuredDefault: 'مميز وجاهز للاستخدام',
  hotFeatured: 'يستحق نظرة أيضًا',
  promptSummary: 'مختارة بناءً على طلبك:',
  searchSummary: 'بناءً على عمليات بحثك الأخيرة:',
  recentsSummary: 'بناءً على التطبيقات التي تستخدمها أكثر:',
  featuredSummary: 'تطبيقات تستحق التجربة وجاهزة للفتح:',
  empty: 'لم أجد تطبيقًا لذلك. أخبرني بما تريد فعله وسأبحث مجددًا.',
  header: 'تطبيقات لك',
  basisLabel: 'السبب',
  featureLabel: 'ماذا يفعل',
  tagActive: 'التطبيق المفتوح',
  tagSearch: 'عمليات بحثك',
  tagRecents: 'التطبيقات الأخيرة',
  instantTip: 'اضغط على بطاقة لفتح التطبيق فورًا.',
  intentReason: 'يناسب «{word}» في طلبك',
  activeSynergyReason: 'يعمل جيدًا مع {app}',
  activeDomainReason: 'المزيد عن «{area}» مثل التطبيق المفتوح',
  searchRecallReason: 'بحثت عن «{word}»',
  domainHabitReason: 'تستخدم تطبيقات «{area}» كثيرًا',
  domainSceneReason: 'يكمل تطبيقاتك في «{area}»',
  activeSynergySummary: 'هذه تعمل جيدًا مع {app}:',
};
