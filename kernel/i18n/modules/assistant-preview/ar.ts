/*
 * Arabic text for two sample assistant conversations, a focus timer and a music track, each with a
 * prompt, a reply, a title and a snippet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The 25 minutes appear in both the timer's reply and its snippet, so change them together.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'اصنع لي مؤقت بومودورو للعمل بتركيز.',
  pomodoroReply:
    'الفكرة: 25 دقيقة تركيز ثم 5 دقائق راحة، وراحة أطول بعد أربع جولات. هل تريد صوتًا في نهاية كل جولة؟',
  pomodoroTitle: 'مؤقت بومودورو للتركيز',
  pomodoroSnippet: '25 دقيقة تركيز ثم راحة قصيرة',
  cyberJazzPrompt: 'اكتب مقطوعة سايبر جاز لقيادة في آخر الليل.',
  cyberJazzReply:
    'إيقاع سوينغ بطيء وبيس دافئ وترومبيت مكتوم فوق أصوات إلكترونية ناعمة. هل أضيف غناء؟',
  cyberJazzTitle: 'سايبر جاز لليل',
  cyberJazzSnippet: 'إيقاع بطيء وبيس دافئ وترومبيت مكتوم',
  example: 'مثال',
};
