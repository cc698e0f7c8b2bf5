/*
 * Supplies the Arabic labels for twelve kinds of AI task, from everyday chat to speech. Each task
 * id maps to a display name, a one-line description and a short badge. Both imports are type-only,
 * so they disappear on compilation and loading the Arabic text pulls in no English strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * The ids stay in English because they are lookup keys; only the values are translated. For
 * example, aiScenes.code.name gives 'برمجة'. Latin terms such as MP3 and MP4 sit inside
 * right-to-left sentences, so their place on screen is decided by the text direction, not by their
 * position in the string.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'دردشة عامة',
    description: 'محادثة يومية طبيعية بلغات عديدة وإجابات عن كل سؤال',
    badge: 'شامل',
  },
  reasoning: {
    name: 'استدلال عميق',
    description: 'منطق معقد ورياضيات وتحليل خطوة بخطوة',
    badge: 'خطوة بخطوة',
  },
  code: {
    name: 'برمجة',
    description: 'تطوير التطبيقات والخوارزميات والاختبارات وتصحيح الأخطاء',
    badge: 'مطوّر متكامل',
  },
  script: {
    name: 'لوحة قصصية',
    description: 'لوحات قصصية وسيناريوهات وحركات كاميرا ومؤثرات صوتية للفيديو القصير',
    badge: 'جودة سينمائية',
  },
  article: {
    name: 'مقال معمّق',
    description: 'مقالات تقنية وتقارير قطاعية وبيانات صحفية ومقالات مطوّلة',
    badge: 'رؤية عميقة',
  },
  novel: {
    name: 'رواية وقصص',
    description: 'روايات طويلة وحبكات آسرة وشخصيات وعوالم كاملة',
    badge: 'بناء العوالم',
  },
  music: {
    name: 'تأليف موسيقي',
    description: 'أغانٍ بأنماط متعددة ومقطوعات موسيقية وملفات MP3 عالية الجودة',
    badge: 'صوت أصلي',
  },
  'video-gen': {
    name: 'إنشاء فيديو',
    description: 'من النص إلى الفيديو مع حركة كاميرا وملفات MP4 عالية الدقة',
    badge: 'عرض مباشر',
  },
  'video-analysis': {
    name: 'تحليل الفيديو',
    description: 'استخراج اللقطات الرئيسية وتتبع الأحداث وفهم المحتوى',
    badge: 'إطارات متعددة',
  },
  vision: {
    name: 'رؤية الصور',
    description: 'التعرف على الصور ومراجعة الواجهات وقراءة الرسوم البيانية',
    badge: 'ذكاء بصري',
  },
  creative: {
    name: 'تسويق إبداعي',
    description: 'نصوص تسويقية واستراتيجيات للعلامات وعصف ذهني',
    badge: 'أفكار جذابة',
  },
  audio: {
    name: 'صوت وكلام',
    description: 'تفريغ الكلام والتعرف على الصوت وفهم المعنى بين اللغات',
    badge: 'ذكاء صوتي',
  },
};
