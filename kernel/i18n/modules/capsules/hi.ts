/*
 * Provides the Hindi texts of the capsule flow together with the sentence parts for its request.
 * The prompt reorders the slots compared with English, putting {scene} first and {noun} second,
 * which works because slots are identified by name and not by position. Code that fills them must
 * not rely on their order. The English table contributes only its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * The scene stands before 'के लिए', so it is written in the oblique form: 'दोस्त के जन्मदिन', 'नए
 * प्रोजेक्ट के पहले दिन'. A scene in the direct form, with 'का' or 'वाला', would not fit there.
 * Sentences end with the danda '।', placed by the template after {line} and by each brief at its
 * own end. Gift and music begin: 'दोस्त के जन्मदिन के लिए एक धुन बनाएँ'. Nouns repeat their labels
 * except for coding, where the noun adds that the prototype is of an app.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'मौकों के कैप्सूल',
  sub: 'मौका चुनें, दो टैप में प्लान',
  flowSub: 'दो टैप में अंदाज़ तय करें, फिर चलें',
  stepMood: 'मूड',
  stepShape: 'रूप',
  stepReady: 'शुरू',
  moodTitle: 'कौन सा मूड',
  shapeTitle: 'कौन सा रूप',
  readyTitle: 'आपका प्लान तैयार है',
  launch: 'शुरू करें',
  back: 'वापस',
  restart: 'फिर से चुनें',
  prompt: '{scene} के लिए {noun} बनाएँ: {line}। {brief}',
  seeds: {
    study: {
      label: 'पढ़ाई का घंटा',
      hint: 'बिना टोके एकाग्रता',
      scene: 'एक घंटे की पढ़ाई',
      brief: 'यह आगे बढ़ने में मदद करे और ध्यान न माँगे।',
    },
    commute: {
      label: 'रास्ते में',
      hint: 'दस स्टॉप, एक आइडिया',
      scene: 'काम पर जाने के सफ़र',
      brief: 'यह दस मिनट और एक हाथ में समा जाए।',
    },
    gift: {
      label: 'छोटा तोहफ़ा',
      hint: 'जिसे आप पसंद करते हैं',
      scene: 'दोस्त के जन्मदिन',
      brief: 'यह हम दोनों की एक सच्ची बात कहे।',
    },
    kickoff: {
      label: 'शुरुआत',
      hint: 'टीम निकल पड़ी',
      scene: 'नए प्रोजेक्ट के पहले दिन',
      brief: 'बाद में सब जानें कि यह क्यों ज़रूरी है।',
    },
    postcard: {
      label: 'पोस्टकार्ड',
      hint: 'जहाँ आप हैं वहाँ से',
      scene: 'दूर रहने वाले दोस्त',
      brief: 'इसमें एक जगह, एक खुशबू और एक सरप्राइज़ हो।',
    },
    deepdive: {
      label: 'गहराई में',
      hint: 'एक सवाल, तह तक',
      scene: 'मन से न जाने वाले सवाल',
      brief: 'यह सरल शुरू हो और अनपेक्षित जगह खत्म हो।',
    },
  },
  moods: {
    tender: {
      label: 'कोमल',
      hint: 'फ़ैसले से पहले बारीकी',
      line: 'कोमल आवाज़, फ़ैसले से पहले बारीकी, छोटे वाक्य चलेंगे',
    },
    cool: {
      label: 'शांत ढाँचा',
      hint: 'विशेषण हटाएँ',
      line: 'संयमित और सुगठित, फ़ालतू विशेषणों के बिना',
    },
    bright: {
      label: 'चमकीला',
      hint: 'थोड़ा अजीब भी ठीक',
      line: 'चमकीला और तेज़, थोड़ा अजीबपन अच्छा है',
    },
  },
  shapes: {
    visual: {
      label: 'एक कलाकृति',
      hint: 'जो दिखे',
      noun: 'एक कलाकृति',
    },
    music: {
      label: 'एक धुन',
      hint: 'जो सुनाई दे',
      noun: 'एक धुन',
    },
    manga: {
      label: 'एक स्टोरीबोर्ड',
      hint: 'जिसे देखा जाए',
      noun: 'एक स्टोरीबोर्ड',
    },
    video: {
      label: 'एक लघु फ़िल्म',
      hint: 'जो चले',
      noun: 'एक लघु फ़िल्म',
    },
    notes: {
      label: 'एक लेख',
      hint: 'जो पूरा हो',
      noun: 'एक लेख',
    },
    coding: {
      label: 'एक प्रोटोटाइप',
      hint: 'जिसे खोला जा सके',
      noun: 'एक ऐप का प्रोटोटाइप',
    },
    assistant: {
      label: 'एक ब्रीफ़',
      hint: 'जो फिर काम आए',
      noun: 'एक ब्रीफ़',
    },
  },
};
