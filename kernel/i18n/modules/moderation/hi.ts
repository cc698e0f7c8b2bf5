/*
 * Supplies the Hindi wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed with the polite "आप" forms, in the rules as well as in the
 * messages. Three entries are functions because Hindi places the inserted value inside or at the
 * start of the sentence, which a fixed prefix could not do.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Type-only imports feed this annotation, so it constrains the object at compile time and costs
 * nothing at runtime.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'आपके मैसेज में ऐसा शब्द है जिसकी यहाँ अनुमति नहीं है',
  // The quoted word opens the sentence, and the noun "शब्द" after it carries the grammar, so the
  // word itself needs no change.
  blockedWithWord: (word: string) => `“${word}” शब्द की यहाँ अनुमति नहीं है`,
  guidelineFootnote: 'आपकी रचनाएँ कम्युनिटी दिशानिर्देशों के अनुसार होनी चाहिए',
  publishComplianceNote: 'प्रकाशित करके आप कम्युनिटी दिशानिर्देशों से सहमत होते हैं',
  communityGuidelinesTitle: 'कम्युनिटी दिशानिर्देश',
  communityGuidelinesSub: 'ताकि यहाँ सबको अच्छा लगे',
  communityGuidelinesRules: [
    { title: 'दूसरों का सम्मान करें', body: 'किसी को परेशान न करें, नफ़रत न फैलाएँ और धमकी न दें।' },
    {
      title: 'सबको सुरक्षित रखें',
      body: 'यौन सामग्री, हिंसा का महिमामंडन या बच्चों और दूसरों को खतरे में डालने वाली कोई चीज़ नहीं।',
    },
    {
      title: 'जो आपका है, वही शेयर करें',
      body: 'केवल वही इस्तेमाल करें जो आपने बनाया है या जिसकी आपको अनुमति है। बिना सहमति असली लोगों की नकल न करें।',
    },
    { title: 'ईमानदार रहें', body: 'धोखाधड़ी, स्पैम या गुमराह करने वाली सामग्री नहीं।' },
    { title: 'नियम टूटने पर', body: 'हम रचना हटा देते हैं। बार-बार नियम तोड़ने पर खाता बंद हो सकता है।' },
  ],
  communityGuidelinesContactLabel: 'सवाल या शिकायत',
  contactEmailCopied: 'ईमेल पता कॉपी हो गया',
  copy: 'कॉपी करें',
  copied: 'कॉपी हो गया',
  communityGuidelinesIUnderstand: 'ठीक है',
  creatorBlocked: 'क्रिएटर ब्लॉक हो गया',
  blockConfirmTitle: 'इस क्रिएटर को ब्लॉक करें?',
  blockConfirmAction: 'ब्लॉक करें',
  // "का" agrees with what is seen, not with the name, so the sentence works for a creator of any
  // gender.
  blockConfirmBody: (name: string) =>
    `अब आपको ${name} का कुछ भी नहीं दिखेगा। सेटिंग में जाकर अनब्लॉक कर सकते हैं।`,
  creatorUnblocked: 'क्रिएटर अनब्लॉक हो गया',
  unblockAction: 'अनब्लॉक करें',
  blockedListTitle: 'ब्लॉक किए गए क्रिएटर',
  blockedListHint: 'जिन्हें आपने ब्लॉक किया है, उन्हें देखें और अनब्लॉक करें',
  blockedListEmpty: 'आपने किसी को ब्लॉक नहीं किया है',
  // The label stays the same for every number; 2 gives "ब्लॉक किए गए: 2".
  blockedCountSub: (count: number) => `ब्लॉक किए गए: ${count}`,
};
