/*
 * Supplies the Hindi wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Full sentences end with the danda (।) instead of a full stop, and the polite "आप" is used. Short
 * labels and toasts carry no end mark.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'अपना ऐप बनवाएँ',
  bannerBody: 'आप बताएँ, हम बनाएँ',
  draftBadge: 'ड्राफ़्ट',
  tabCreate: 'नया ऐप',
  tabEvolve: 'बेहतर करें',
  tabTest: 'जाँचें',
  testHint: 'किसी ऐप का पेज वैसे देखें जैसे दूसरे देखेंगे। ऐप चुनें या पता लिखें।',
  inputA11y: 'पेज का पता',
  launchApp: 'पेज खोलें',
  enterUrlToast: 'पहले पता लिखें',
  defaultAppTitle: 'जाँच पेज',
  economicConsoleBtn: 'अर्थव्यवस्था कंसोल',
  windowLead: 'बताएँ कि वह क्या करे, हम उसे बना देंगे। जब दूसरे उसे खरीदते हैं, आपको क्रेडिट मिलते हैं।',
};
