/*
 * Hindi wording for removing local data and resetting settings. Messages with a count or a list
 * are built by small functions, and all other entries are constants. Types come from the English
 * definition through an import that is erased on compilation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'इस डिवाइस पर',
  cacheDesc: 'हाल में खोले गए ऐप और आपकी छिपाई रचनाएँ',
  // No branch on count is needed for the noun, since ऐप is spelled the same for one app and for
  // several.
  recents: (count) => `हाल में खोले गए ${count} ऐप`,
  // Here the noun does change, रचना to रचनाएँ, so 1 is handled apart from 0 and 2.
  hides: (count) => (count === 1 ? '1 छिपी रचना' : `${count} छिपी रचनाएँ`),
  nothing: 'हटाने को कुछ नहीं है',
  working: 'हटाया जा रहा है…',
  cacheConfirm: 'हाल में खोले गए ऐप भुला दिए जाएँगे और छिपी रचनाएँ “एक्सप्लोर” में फिर दिखेंगी।',
  cleared: (list) => `हटाया गया: ${list}`,
  returning: (list) => `अगली बार खोलने पर लौटेगा: ${list}`,
  terms: 'हाल की खोजें हटाएँ',
  termsDesc: 'आपने अपनी सूचियों में हाल में क्या खोजा',
  termsConfirm: 'सूचियाँ भूल जाएँगी कि आपने क्या खोजा। मुख्य खोज का इतिहास बना रहेगा।',
  again: 'फिर से हटाएँ',
  traces: 'लाइक और “पढ़ा हुआ” के निशान हटाएँ',
  tracesDesc: '“कमाल” के लाइक और फ़ॉलो, और पढ़ी हुई सूचनाएँ',
  tracesConfirm: '“कमाल” के आपके लाइक और फ़ॉलो हट जाएँगे और सूचनाएँ फिर से बिना पढ़ी दिख सकती हैं।',
  receipts: 'ऑर्डर नंबर और रेफ़रेंस हटाएँ',
  receiptsDesc: 'खरीदारी या फ़ीडबैक के बारे में पूछते समय बताने वाले नंबर',
  receiptsConfirm: 'खरीदारी या फ़ीडबैक के बारे में पूछते समय आप इन्हें नहीं बता पाएँगे।',
  resetScope: (count) => `${count} बदली हुई सेटिंग`,
  resetNothing: 'सब कुछ डिफ़ॉल्ट पर है',
  resetWorking: 'रीसेट हो रहा है…',
  resetConfirm: 'आपका खाता और आपकी रचनाएँ जैसी हैं वैसी रहेंगी।',
  resetList: (list) => `डिफ़ॉल्ट पर लौटेगा: ${list}`,
  // With (3, 1) both numbers appear. With (0, 1) the text says the searches are gone for the
  // moment and names only the 1 that comes back.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `हटाई गई खोजें: ${cleared}। अगली बार खोलने पर लौटेंगी: ${returning}।`
      : `फ़िलहाल हटा दी गईं। अगली बार खोलने पर लौटने वाली खोजें: ${returning}।`,
  // Each sentence closes with the danda (।), placed directly after the inserted number.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `हटाई गई खोजें: ${cleared}। बची हुई: ${left}। फिर से हटाएँ।`
      : `बची हुई खोजें: ${left}। फिर से हटाएँ।`,
};
