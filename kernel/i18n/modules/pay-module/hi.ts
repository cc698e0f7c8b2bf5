/*
 * Supplies Hindi wording for finishing a purchase in the store app, following a web or store
 * payment, reporting restored purchases and describing the tiers. The progress texts cover
 * opening, checking, waiting and closing while a payment goes on. The restore functions return
 * text built from their argument and keep no state, so the caller chooses which one fits.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * There is no paidVia or powerUsagePerks in this table, so code that reads it directly must not
 * count on those keys.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    elsewhereTitle: 'इसे स्टोर वाले ऐप में पूरा करें',
    elsewhereBody:
      'App Store या Google Play वाले ऐप में भुगतान करें। सब कुछ इसी खाते में आएगा, सदस्यता और क्रेडिट आपके साथ रहेंगे।',
  },
  hold: {
    webOpened: 'भुगतान पेज खुल गया है। भुगतान के बाद यहाँ लौटकर जाँचें',
    webVerify: 'भुगतान कर दिया · जाँचें',
    webVerifying: 'जाँच हो रही है…',
    webPending: 'अभी नहीं पहुँचा। भुगतान पूरा करके दोबारा जाँचें',
    storePending: 'स्टोर अभी पुष्टि कर रहा है। पहुँचते ही आपको रसीद मिलेगी',
    webOpenFailed: 'भुगतान पेज नहीं खुला। फिर से दबाएँ',
    close: 'बंद करें',
    closeSettling: 'बंद करें, भुगतान चलता रहेगा',
    settlingOnClose: 'भुगतान अभी चल रहा है। पहुँचते ही आपको रसीद मिलेगी',
    settlingHold: 'भुगतान चल रहा है। पूरा होते ही फिर उपलब्ध होगा',
  },
  restore: {
    // One template serves any count because this wording keeps the same form: 1 gives '1 खरीदारी
    // बहाल हुई' and 3 changes just the digit.
    done: (count) => `${count} खरीदारी बहाल हुई`,
    doneNamed: (names) => `बहाल हुआ: ${names}`,
    // Here the wording does inflect, so a branch is needed: 1 uses 'खरीदारी' with 'हुई', while
    // other counts use 'खरीदारियाँ' with 'हुईं'.
    doneNotYours: (count) =>
      count === 1
        ? '1 खरीदारी उस खाते में बहाल हुई जिसमें आप पहले साइन इन थे'
        : `${count} खरीदारियाँ उस खाते में बहाल हुईं जिसमें आप पहले साइन इन थे`,
    // The colon comes last, so the names follow the sentence and need no case endings.
    doneNamedNotYours: (names) => `उस खाते में बहाल हुआ जिसमें आप पहले साइन इन थे: ${names}`,
    // The tier goes before the noun: 'Pro' gives 'Pro सदस्यता'.
    membership: (tier) => `${tier} सदस्यता`,
    packs: (count) => `${count} क्रेडिट पैक`,
    others: (count) => `${count} और खरीदारी`,
    and: '{first} और {last}',
  },
  tiers: {
    free: {
      name: 'मुफ़्त',
      features: ['Zodoru Diduru की बुनियादी सुविधाएँ', 'झटपट AI नोट', 'क्लाउड सिंक'],
    },
    plus: {
      badge: 'शुरुआती',
      features: [
        '$2.00 तक के मिनी ऐप मुफ़्त (200 ZELK)',
        'सालाना दोगुना बोनस: +4,800 ZELK',
        'हर डिवाइस पर Zodoru Diduru',
        'क्लाउड सिंक',
      ],
    },
    pro: {
      badge: '🔥 लोकप्रिय',
      features: [
        '$5.00 तक के मिनी ऐप मुफ़्त (500 ZELK)',
        'सालाना दोगुना बोनस: +14,400 ZELK',
        'Zodoru Diduru से असीमित एक्सपोर्ट',
        'प्राथमिकता और 1,200 से ज़्यादा स्थितियाँ',
      ],
    },
    max: {
      badge: '👑 प्रीमियम',
      features: [
        '$50.00 तक के मिनी ऐप मुफ़्त (5,000 ZELK)',
        'सालाना दोगुना बोनस: +48,000 ZELK',
        'टीम बोर्ड और AI चैट',
        'ऊँची प्राथमिकता वाला अपना सर्वर',
      ],
    },
    ultra: {
      badge: '⚡ सबसे ऊपर',
      features: [
        '$100.00 तक के मिनी ऐप मुफ़्त (10,000 ZELK)',
        '⚡ सालाना दोगुना बोनस: +96,000 ZELK',
        'अपने निजी सर्वर में मदद',
        'आपका निजी सलाहकार',
      ],
    },
  },
};
