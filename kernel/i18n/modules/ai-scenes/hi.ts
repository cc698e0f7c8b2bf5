/*
 * Contains the Hindi labels for twelve AI task categories, keyed by the same kind of English id as
 * the other languages. Under an id sit the name, the description and the badge. The English module
 * contributes only a type, so its strings are not loaded along with these.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Translate values only, since a changed key would make lookups by the old id return undefined.
 * For instance, aiScenes.vision.badge gives 'विज़न AI'. AI, MP3 and MP4 stay in Latin script
 * within the Devanagari text. The code entry is written on one line but has the same three fields
 * as the rest.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'सामान्य चैट',
    description: 'कई भाषाओं में सहज बातचीत और हर सवाल का जवाब',
    badge: 'हरफ़नमौला',
  },
  reasoning: {
    name: 'गहन तर्क',
    description: 'जटिल तर्क, गणित और कदम-दर-कदम विश्लेषण',
    badge: 'कदम-दर-कदम',
  },
  code: { name: 'कोडिंग', description: 'ऐप, एल्गोरिदम, यूनिट टेस्ट और डिबगिंग', badge: 'फ़ुल-स्टैक' },
  script: {
    name: 'स्टोरीबोर्ड',
    description: 'छोटे वीडियो के स्टोरीबोर्ड, पटकथा, कैमरा और ध्वनि',
    badge: 'सिनेमा स्तर',
  },
  article: {
    name: 'विस्तृत लेख',
    description: 'तकनीकी लेख, उद्योग रिपोर्ट, प्रेस विज्ञप्ति और निबंध',
    badge: 'गहरी समझ',
  },
  novel: {
    name: 'कहानी और उपन्यास',
    description: 'लंबे उपन्यास, बाँध लेने वाली कहानी, किरदार और दुनिया',
    badge: 'अपनी दुनिया',
  },
  music: {
    name: 'संगीत',
    description: 'कई शैलियों के गीत, वाद्य संगीत और उच्च गुणवत्ता MP3',
    badge: 'असली ध्वनि',
  },
  'video-gen': {
    name: 'वीडियो बनाएँ',
    description: 'टेक्स्ट से वीडियो, कैमरा मूवमेंट और साफ़ MP4',
    badge: 'सीधा रेंडर',
  },
  'video-analysis': {
    name: 'वीडियो समझें',
    description: 'मुख्य फ़्रेम, घटनाएँ और वीडियो का अर्थ',
    badge: 'फ़्रेम-दर-फ़्रेम',
  },
  vision: {
    name: 'चित्र पहचान',
    description: 'चित्र पहचानना, स्क्रीन की समीक्षा और चार्ट पढ़ना',
    badge: 'विज़न AI',
  },
  creative: {
    name: 'रचनात्मक मार्केटिंग',
    description: 'विज्ञापन की पंक्तियाँ, ब्रांड रणनीति और नए विचार',
    badge: 'दमदार आइडिया',
  },
  audio: {
    name: 'आवाज़ और ऑडियो',
    description: 'बोली को लिखना, ध्वनि पहचान और भाषाओं के पार अर्थ',
    badge: 'वॉइस AI',
  },
};
