/*
 * Arabic wording for the app creation form: its fields, the cost, the progress and result
 * messages, and a set of starter ideas. Each idea pairs a short name with a prompt that describes
 * a whole app. The keys follow the type of the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * hostingCostExtra starts with the Arabic comma because it is shaped to fit straight after
 * {needed}, where {extra} stands. With needed 120 and a hosting cost of 20, the toast ends المطلوب
 * 120، منها 20 للاستضافة. Keep the comma and add no space before {extra}.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'ابدأ من فكرة',
  selectTemplate: 'استخدم فكرة «{name}»',
  nameLabel: 'الاسم',
  namePlaceholder: 'مؤقت الشاي',
  promptLabel: 'ماذا يجب أن يفعل؟',
  promptPlaceholder: 'مؤقت لكل نوع من الشاي، مع جرس في النهاية',
  emptyPromptToast: 'صف تطبيقك أولًا',
  promptLoadedToast: 'وصفك جاهز للإرسال',
  customApp: 'تطبيقي',
  launchingToast: 'جارٍ فتح {name}…',
  createAction: 'إنشاء التطبيق مقابل {cost} من رصيدك',
  studioAction: 'فتح في «إنشاء»',
  previewAction: 'معاينة',
  hostingCostExtra: '، منها {cost} للاستضافة',
  insufficientCreditsToast: 'رصيدك {current}. المطلوب {needed}{extra}.',
  creatingHint: 'يجري بناء تطبيقك. قد يستغرق ذلك دقيقة. يمكنك المغادرة وسيكتمل بناؤه.',
  deploySuccessToast: 'تطبيقك جاهز',
  deployFailedToast: 'تعذّر إنشاء تطبيقك. ستُفتح معاينة بدلًا منه.',
  templates: {
    focusTimer: {
      name: 'مؤقت التركيز',
      prompt: 'مؤقت لـ 25 دقيقة من العمل المركّز و5 دقائق راحة، مع جرس وعدد جولات اليوم.',
    },
    habits: {
      name: 'العادات',
      prompt: 'قائمة عادات يومية تضع عليها علامة، مع عدد الأيام المتتالية لكل عادة وتقويم الشهر.',
    },
    tripMoney: {
      name: 'مصاريف الرحلة',
      prompt: 'يسجل الأصدقاء في الرحلة من دفع وماذا. وفي النهاية يظهر من يدين لمن وبكم.',
    },
    checklist: {
      name: 'قائمة مهام',
      prompt: 'قائمة لكل صباح تبدأ من جديد كل يوم، بمربعات كبيرة وتشجيع عند إنجاز كل شيء.',
    },
    familyTree: {
      name: 'شجرة العائلة',
      prompt: 'شجرة عائلة بالأسماء وأعياد الميلاد وقصة قصيرة لكل شخص، مع بحث.',
    },
    gifts: {
      name: 'أفكار هدايا',
      prompt: 'أفكار هدايا لكل شخص مع السعر والرابط، وما سبق إهداؤه.',
    },
  },
};
