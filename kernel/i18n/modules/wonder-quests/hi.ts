/*
 * Contains the Hindi wonder quests, with keys in English and every visible string in Devanagari.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Vowel signs are separate code points that attach to a letter, so shortening these strings by
 * index can cut a sign from its letter. The door task uses the polite forms बनाएँ and दें.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'तस्वीर',
    title: 'चूहे के लिए दरवाज़ा',
    description: 'शहर का सबसे छोटा दरवाज़ा बनाएँ और इशारा दें कि पीछे कौन रहता है',
  },
  kettle: {
    badge: 'संगीत',
    title: 'केतली की धुन',
    description: 'तीस सेकंड का संगीत जो उबलती केतली से शुरू हो',
  },
  sock: {
    badge: 'वीडियो',
    title: 'मोज़े कहाँ जाते हैं',
    description: 'एक खोए मोज़े के बड़े रोमांच पर दस सेकंड की फ़िल्म',
  },
  bus: {
    badge: 'कॉमिक',
    title: 'बस नंबर नौ का हीरो',
    description: 'चार चित्र: कोई एक फ़ालतू टिकट से सुबह बचा लेता है',
  },
  moon: {
    badge: 'लेख',
    title: 'चाँद के नाम चिट्ठी',
    description: 'पाँच पंक्तियाँ कि यहाँ नीचे उससे हाल में क्या छूटा',
  },
  plant: {
    badge: 'ऐप',
    title: 'पौधों का रेडियो',
    description: 'छोटा ऐप जो पौधों को नमस्ते कहे और पानी देने की याद दिलाए',
  },
};
