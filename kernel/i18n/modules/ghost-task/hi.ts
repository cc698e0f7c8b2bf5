/*
 * Hindi texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Progress lines are impersonal ("हो रहा है"), so no verb has to take the assistant's gender; the
 * user is the polite "आप".
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'इस कदम की अनुमति दें?',
  confirmDesc: 'इस ऐप में आगे बढ़ने के लिए असिस्टेंट को आपकी अनुमति चाहिए।',
  deletesDesc: 'इससे ऐप में मौजूद कुछ डेटा मिट जाएगा।',
  confirmBtn: 'अनुमति दें',
  cancelBtn: 'अनुमति न दें',
  autoRunning: 'शुरू हो रहा है…',
  inputting: 'टाइप हो रहा है…',
  finalizing: 'टैप हो रहा है…',
  sensing: 'ऐप का इंतज़ार है…',
  scrolling: 'स्क्रॉल हो रहा है…',
  verifying: 'जाँच हो रही है…',
  processing: 'काम चल रहा है…',
  completed: 'हो गया',
  switchedManual: 'अब कंट्रोल आपके पास है',
  cancelled: 'रोक दिया गया',
  smoothFinish: 'पूरा नहीं हो सका',
  cannotStart: 'शुरू नहीं हो सका',
};
