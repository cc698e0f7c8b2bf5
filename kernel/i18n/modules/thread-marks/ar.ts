/*
 * Arabic wording for the notes shown on messages, chats and answers, held as one object typed from
 * the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `deviceMark` and `turnMark` read the same; only their `A11y` sentences tell a message from a
 * whole chat, so edit the pairs together.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'على هذا الجهاز فقط',
  deviceMarkA11y: 'هذه الرسالة محفوظة على هذا الجهاز فقط',
  oversizeMark: 'أطول من أن تُزامَن',
  oversizeMarkA11y: 'هذه الرسالة أطول من أن تُزامَن وتبقى على هذا الجهاز',
  turnMark: 'على هذا الجهاز فقط',
  turnMarkA11y: 'هذه المحادثة محفوظة على هذا الجهاز فقط',
  turnMarkPartial: 'جزئيًا على هذا الجهاز فقط',
  turnMarkPartialA11y: 'جزء من هذه المحادثة محفوظ على هذا الجهاز فقط',
  offlineAnswer: 'إجابة دون اتصال',
  cutAnswer: 'إجابة غير مكتملة',
  deviceAnswer: 'إجابة من هذا الجهاز',
  unreached: 'يتعذّر الوصول إلى المساعد الآن',
  signInFirst: 'سجّل الدخول لتسأل المساعد',
  tooManyQuestions: 'أسئلة كثيرة في وقت واحد. حاول مجددًا بعد لحظات',
  topUp: 'شحن',
};
