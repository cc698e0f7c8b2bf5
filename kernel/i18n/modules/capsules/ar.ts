/*
 * Supplies the Arabic wording for a short flow in which a scene, a mood and a shape are combined
 * into one request. The screen strings stand at the top level, while seeds, moods and shapes hold
 * the choices and the fragments that belong to them. The prompt template joins those fragments, so
 * its wording and theirs have to agree grammatically. Both imports are types only, so loading this
 * table does not load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * In prompt, {scene} and {brief} match fields of a seed, {line} a field of a mood and {noun} a
 * field of a shape. The noun is the object of the verb, so it carries the accusative: the video
 * label is 'فيلم قصير' but its noun is 'فيلمًا قصيرًا'. Copying a label into noun would break the
 * sentence. The template puts a full stop after {line}, so lines end without one, while briefs
 * bring their own.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'كبسولات المواقف',
  sub: 'اختر موقفًا، وخطتك جاهزة بلمستين',
  flowSub: 'لمستان لضبط النبرة ثم انطلق',
  stepMood: 'المزاج',
  stepShape: 'الشكل',
  stepReady: 'انطلاق',
  moodTitle: 'أي مزاج',
  shapeTitle: 'أي شكل',
  readyTitle: 'خطتك جاهزة',
  launch: 'انطلق',
  back: 'رجوع',
  restart: 'اضبط من جديد',
  prompt: 'أنشئ {noun} من أجل {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'ساعة دراسة',
      hint: 'تركيز بلا إلحاح',
      scene: 'ساعة من الدراسة',
      brief: 'يساعدني على الاستمرار ولا يطلب الانتباه.',
    },
    commute: {
      label: 'في الطريق',
      hint: 'عشر محطات وفكرة',
      scene: 'الطريق إلى العمل',
      brief: 'يكفيه عشر دقائق ويد واحدة.',
    },
    gift: {
      label: 'هدية صغيرة',
      hint: 'لشخص تحبه',
      scene: 'عيد ميلاد صديق',
      brief: 'يقول شيئًا صادقًا عنا نحن الاثنين.',
    },
    kickoff: {
      label: 'انطلاقة',
      hint: 'فريق يبدأ رحلته',
      scene: 'اليوم الأول من مشروع جديد',
      brief: 'بعده يعرف الجميع لماذا يستحق العناء.',
    },
    postcard: {
      label: 'بطاقة بريدية',
      hint: 'من حيث أنت',
      scene: 'صديق بعيد',
      brief: 'فيها مكان ورائحة ومفاجأة.',
    },
    deepdive: {
      label: 'تعمّق',
      hint: 'سؤال واحد حتى النهاية',
      scene: 'سؤال لا يفارقني',
      brief: 'يبدأ بسيطًا وينتهي حيث لا يتوقع أحد.',
    },
  },
  moods: {
    tender: {
      label: 'حنون',
      hint: 'التفاصيل قبل الأحكام',
      line: 'بصوت حنون، التفاصيل قبل الأحكام، والجمل القصيرة مسموحة',
    },
    cool: {
      label: 'هادئ ومنظم',
      hint: 'بلا صفات زائدة',
      line: 'متحفظ ومنظم، بلا صفات زائدة',
    },
    bright: {
      label: 'مشرق',
      hint: 'قليل من العبث لا يضر',
      line: 'مشرق وسريع، وقليل من العبث مرحّب به',
    },
  },
  shapes: {
    visual: {
      label: 'عمل فني',
      hint: 'ما تراه العين',
      noun: 'عملًا فنيًا',
    },
    music: {
      label: 'موسيقى',
      hint: 'النسخة المسموعة',
      noun: 'مقطوعة موسيقية',
    },
    manga: {
      label: 'لوحة مشاهد',
      hint: 'النسخة المرئية',
      noun: 'لوحة مشاهد',
    },
    video: {
      label: 'فيلم قصير',
      hint: 'النسخة المتحركة',
      noun: 'فيلمًا قصيرًا',
    },
    notes: {
      label: 'نص',
      hint: 'النسخة التي تُكملها',
      noun: 'نصًا',
    },
    coding: {
      label: 'نموذج أولي',
      hint: 'النسخة التي تفتحها',
      noun: 'نموذجًا أوليًا لتطبيق',
    },
    assistant: {
      label: 'موجز',
      hint: 'النسخة التي تعيد استخدامها',
      noun: 'موجزًا',
    },
  },
};
