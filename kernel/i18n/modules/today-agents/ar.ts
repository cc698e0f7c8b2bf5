/*
 * Arabic texts for progress counts, a team of helpers, a request about one task, and suggested
 * steps by kind of task. The object is typed from the English texts. Names in braces mark where
 * values go, so they stay in Latin letters inside the Arabic sentences.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * With `done` 2 and `all` 5, the progress text reads "اكتمل 2 من 5". `stepTovraneActive` puts the
 * number after a colon, so no noun has to agree with it. `footer` and `pendingTag` share the word
 * "مفتوحة" for an open step; change them together.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: 'اكتمل {done} من {all}',
    tasksMeta: 'اكتمل {done} من {all}',
    stepTasks: 'المهام',
    stepTovraneActive: 'المخططة: {count}',
    stepAgentAnalysis: 'خطط لمهمة',
    stepSecondBrain: 'اكتب تقريرًا',
  },
  team: {
    visual: {
      name: 'رسام',
      role: 'يحوّل الأفكار إلى صور',
    },
    aesthetic: {
      name: 'مستشار التصميم',
      role: 'يعتني بالشكل والذوق',
    },
    dev: {
      name: 'مطوّر التطبيقات',
      role: 'يحوّل الخطط إلى تطبيقات',
    },
    writer: {
      name: 'كاتب',
      role: 'يجد الكلمات المناسبة',
    },
    analyst: {
      name: 'باحث',
      role: 'يقارن ويتحقق ويلخص',
    },
    general: {
      name: 'منظّم',
      role: 'يبقي الأمور في تقدّم',
    },
  },
  seed: {
    header: 'ساعدني في إنجاز هذه المهمة.',
    taskName: 'مهمة: {title}',
    taskDetail: 'التفاصيل: {body}',
    assignedAgent: 'الوكيل: {agent}',
    planSection: 'الخطة:\n{plan}',
    footer: 'ابدأ بأول خطوة مفتوحة واسألني عمّا تحتاج إليه.',
    doneTag: 'مكتملة',
    pendingTag: 'مفتوحة',
    noSteps: 'لا توجد خطة بعد. اقترح بعض الخطوات أولًا.',
  },
  steps: {
    visual: ['اجمع ثلاث صور تعجبك', 'اختر الألوان والمقاس', 'أنشئ مسودة أولى في «إنشاء»'],
    aesthetic: ['اطّلع على مثالين جيدين', 'دوّن سبب نجاحهما', 'جرّب ذلك في تصميمك'],
    collaboration: ['اكتب أسماء المشاركين', 'اتفق على المواعيد', 'أرسل للجميع ملخصًا قصيرًا'],
    reads: ['اختر الفصل', 'اقرأ بعيدًا عن هاتفك', 'دوّن ثلاث أفكار'],
    coding: ['اكتب ما ينبغي أن يفعله', 'أنشئ أصغر نسخة', 'جرّبها وأصلح الأخطاء'],
    general: ['اكتب ما تحتاجه «{title}»', 'ابدأ بأصغر جزء', 'راجع ما تبقى'],
  },
};
