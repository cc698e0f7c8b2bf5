/*
 * Hindi text for two sample conversations with the assistant, one about a focus timer and one
 * about a music track.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * Prompts are the user's words and replies the assistant's, so the first give an order and the
 * second end by asking a question.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'ध्यान से काम करने के लिए एक पोमोडोरो टाइमर बनाओ।',
  pomodoroReply:
    'ऐसे चलेगा: 25 मिनट काम, 5 मिनट आराम और चार दौर के बाद लंबा आराम। क्या हर दौर के अंत में आवाज़ चाहिए?',
  pomodoroTitle: 'पोमोडोरो टाइमर',
  pomodoroSnippet: '25 मिनट काम, फिर छोटा आराम',
  cyberJazzPrompt: 'देर रात की ड्राइव के लिए साइबर जैज़ बनाओ।',
  cyberJazzReply: 'धीमी स्विंग बीट, गहरा बेस और मुलायम सिंथ पर हल्की ट्रंपेट। क्या आवाज़ भी जोड़ूँ?',
  cyberJazzTitle: 'रात के लिए साइबर जैज़',
  cyberJazzSnippet: 'धीमी बीट, गहरा बेस और हल्की ट्रंपेट',
  example: 'उदाहरण',
};
