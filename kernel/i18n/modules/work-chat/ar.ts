/*
 * Arabic prompts for discussing a work, plus a default title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WORK_CHAT_TEXTS } from './en';

export const workChat: TextsOf<typeof WORK_CHAT_TEXTS> = {
  // The title goes in verbatim between guillemets, which set it off from the instruction.
  summarizeWorkPrompt: (title) => `لخّص العمل «${title}» وحلّله بعمق`,
  analyzeContentPrompt: 'حلّل محتوى هذا العمل',
  defaultTitle: 'العمل الحالي',
  prompts: ['لخّص الأفكار الرئيسية وأبرز النقاط', 'اكتب مراجعة متأنية', 'طوّر أفكارًا من هذا الموضوع'],
};
