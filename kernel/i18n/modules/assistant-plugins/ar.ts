/*
 * Arabic example requests for the assistant, one per kind of task.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The sentences are commands spoken by the user to the assistant, so they keep the imperative; the
 * keys under prompts stay in English.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'ألّف أغنية هادئة لهذا المساء.',
    visual: 'ارسم منظرًا هادئًا عند شروق الشمس.',
    video: 'اصنع فيديو قصيرًا لأمواج على الشاطئ.',
    coding: 'اصنع لي تطبيقًا صغيرًا لتقسيم الفاتورة.',
    writing: 'اكتب رسالة شكر قصيرة إلى صديق.',
    analysis: 'قارن بين العمل من المنزل والعمل في المكتب.',
    options: 'أعطني ثلاثة خيارات لهذه الليلة.',
    card: 'اعرض لي فكرة لليوم في بطاقة.',
    miniapp: 'اقترح لي تطبيقًا صغيرًا.',
  },
};
