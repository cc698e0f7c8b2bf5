/*
 * Hindi wording for asking whether an app may use things such as the microphone, credits or
 * reminders, and whether a link may run it for the user.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Placeholder names in braces stay in Latin letters as in the key's English text; translating
 * {app} would leave nothing to match. The step strings are verbal nouns, not commands.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” माइक्रोफ़ोन इस्तेमाल करना चाहता है',
  camera: '“{app}” कैमरा इस्तेमाल करना चाहता है',
  location: '“{app}” आपकी लोकेशन जानना चाहता है',
  clipboard: '“{app}” आपका कॉपी किया हुआ पढ़ना चाहता है',
  credits: '“{app}” आपके क्रेडिट इस्तेमाल करना चाहता है',
  onlyOnce: 'अनुमति देने पर इस ऐप के लिए फिर नहीं पूछा जाएगा।',
  allow: 'अनुमति दें',
  deny: 'अनुमति न दें',
  linkTask: 'क्या कोई लिंक आपके लिए “{app}” चलाए?',
  typeStep: '“{text}” लिखना',
  tapStep: '“{name}” पर टैप करना',
  useStep: '“{name}” इस्तेमाल करना',
  placeStep: 'पेज पर किसी जगह टैप करना',
  notifications: '“{app}” आपको रिमाइंडर भेजना चाहता है',
  onTime: 'रिमाइंडर समय पर चाहिए?',
  onTimeWhy: 'नहीं तो वे एक घंटे तक देर से आ सकते हैं। आगे खुलने वाली सेटिंग में अनुमति दें।',
};
