/*
 * Hindi wording for the storage, sync and answer notes, typed from the English texts without
 * importing them at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * The short device marks are identical for a message and a chat; the `A11y` sentences name which
 * one is meant, so they cannot be swapped.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'सिर्फ़ इस डिवाइस पर',
  deviceMarkA11y: 'यह मैसेज सिर्फ़ इस डिवाइस पर सेव है',
  oversizeMark: 'सिंक करने के लिए बहुत लंबा',
  oversizeMarkA11y: 'यह मैसेज सिंक करने के लिए बहुत लंबा है और इसी डिवाइस पर रहेगा',
  turnMark: 'सिर्फ़ इस डिवाइस पर',
  turnMarkA11y: 'यह चैट सिर्फ़ इस डिवाइस पर सेव है',
  turnMarkPartial: 'कुछ हिस्सा सिर्फ़ इस डिवाइस पर',
  turnMarkPartialA11y: 'इस चैट का कुछ हिस्सा सिर्फ़ इस डिवाइस पर सेव है',
  offlineAnswer: 'ऑफ़लाइन जवाब',
  cutAnswer: 'अधूरा जवाब',
  deviceAnswer: 'इसी डिवाइस से जवाब',
  unreached: 'अभी असिस्टेंट से संपर्क नहीं हो पा रहा',
  signInFirst: 'असिस्टेंट से पूछने के लिए साइन इन करें',
  tooManyQuestions: 'एक साथ बहुत सारे सवाल हो गए। थोड़ी देर में फिर कोशिश करें',
  topUp: 'रीचार्ज',
};
