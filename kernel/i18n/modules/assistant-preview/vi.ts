/*
 * Vietnamese text for two sample conversations with the assistant, following the keys of the
 * English table through its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * Both the reply and the snippet of the timer name 25 minutes of focus, and both music strings
 * name the same instruments, so edit them in pairs.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Làm cho tôi đồng hồ Pomodoro để tập trung làm việc.',
  pomodoroReply:
    'Thế này nhé: tập trung 25 phút, nghỉ 5 phút, và nghỉ lâu hơn sau bốn vòng. Bạn có muốn âm báo khi hết mỗi vòng không?',
  pomodoroTitle: 'Đồng hồ Pomodoro',
  pomodoroSnippet: 'Tập trung 25 phút rồi nghỉ ngắn',
  cyberJazzPrompt: 'Viết một bản cyber jazz để lái xe lúc khuya.',
  cyberJazzReply:
    'Nhịp swing chậm, bass ấm và kèn trumpet giảm âm trên nền synth dịu. Có cần thêm giọng hát không?',
  cyberJazzTitle: 'Cyber jazz cho đêm khuya',
  cyberJazzSnippet: 'Nhịp chậm, bass ấm và trumpet giảm âm',
  example: 'Ví dụ',
};
