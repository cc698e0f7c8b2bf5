/*
 * Hindi texts for identifying an order by its number and for explaining where a completed payment
 * went. The functions insert their arguments unchanged, so times and amounts must arrive ready to
 * display.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · ऑर्डर ${reference}`,
  withRefCopied: (text, reference) => `${text} · ऑर्डर ${reference} (कॉपी हुआ)`,
  lastOrder: 'पिछला ऑर्डर',
  lastOrderAt: (when) => `${when} · ऑर्डर नंबर कॉपी करने के लिए टैप करें`,
  // The time is optional: when it is empty, the name and the copy hint are joined by a single dot.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · ऑर्डर नंबर कॉपी करने के लिए टैप करें`
      : `${name} · ऑर्डर नंबर कॉपी करने के लिए टैप करें`,
  lastOrderHint: 'ऑर्डर नंबर कॉपी करने के लिए टैप करें। इस खरीदारी के बारे में पूछते समय इसे बताएँ',
  lastOrderCopied: 'ऑर्डर नंबर कॉपी हुआ',
  lastOrderCopy: 'कॉपी करें',
  // Noun and verb endings differ between one and several here, hence the branch. historyTaken uses
  // one wording for every count.
  historyCount: (count) =>
    count === 1
      ? 'पिछला ऑर्डर नंबर इस डिवाइस पर रहता है'
      : `पिछले ${count} ऑर्डर नंबर इस डिवाइस पर रहते हैं`,
  historyHint: 'ऑर्डर नंबर कॉपी करने के लिए किसी पंक्ति पर टैप करें',
  // With 'A1' and no time this yields 'ऑर्डर A1', without a trailing dot.
  orderRefLine: (reference, when) => (when ? `ऑर्डर ${reference} · ${when}` : `ऑर्डर ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'सभी ऑर्डर नंबर कॉपी करें',
  historyTaken: (count) => `${count} ऑर्डर नंबर कॉपी हुए`,
  historyTakeFailed: 'कॉपी नहीं हो सका। नंबर कॉपी करने के लिए किसी पंक्ति पर टैप करें',
  landedCredits: (amount, unit) => `${amount} ${unit} जुड़ गए`,
  landedTier: (tier) => `${tier} चालू है`,
  paidNotYours: 'भुगतान हो गया। यह उस खाते का है जिसमें आप पहले साइन इन थे',
  paidAsGuest: 'आपने साइन इन करने से पहले भुगतान किया था। इस्तेमाल के लिए साइन आउट करें',
  paidElsewhere: 'भुगतान हो गया। यह उस खाते का है जिससे ऑर्डर किया गया था',
};
