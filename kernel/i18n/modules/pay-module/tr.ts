/*
 * Supplies the Turkish wording for the payment panel, covering guests, running payments, restores
 * and tier cards. Values are placed by template functions, and the sentences are arranged so that
 * an inserted word needs no Turkish case ending of its own. Restores have four results, depending
 * on whether the items are counted or named and whether they went to the current account or an
 * earlier one. Prices, bonuses and ZELK amounts are part of the strings and are not calculated
 * from any shared value.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Typing the object against the English texts lets the callbacks below omit parameter types,
 * because the compiler infers them from the matching entry.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Kredilerini görmek için giriş yap',
    guestBody:
      'Kredilerin ve üyeliğin hesabınla birlikte gelir. Fiyatları herkes görebilir; giriş yapınca burada kendi bakiyen görünür.',
    guestAction: 'Giriş yap',
    elsewhereTitle: 'Bunu mağaza sürümünde tamamla',
    elsewhereBody:
      'App Store veya Google Play sürümünde öde. Her şey bu hesaba gelir; üyeliğin ve kredilerin seninle kalır.',
  },
  hold: {
    current: 'Mevcut plan',
    holding: 'Bu plan zaten sende',
    signIn: 'Devam etmek için giriş yap',
    webPayPrefix: 'Güvenli ödemeyi aç',
    webOpening: 'Ödeme hazırlanıyor…',
    webOpened: 'Ödeme sayfası açıldı. Ödedikten sonra buraya dönüp kontrol et',
    webVerify: 'Ödedim · Kontrol et',
    webVerifying: 'Kontrol ediliyor…',
    webPending: 'Henüz ulaşmadı. Ödemeyi tamamlayıp yeniden kontrol et',
    storePending: 'Mağaza hâlâ onaylıyor. Ulaşır ulaşmaz makbuzun gelecek',
    webOpenFailed: 'Ödeme sayfası açılmadı. Yeniden dokun',
    // The separate word 'ile' follows the channel, so no suffix has to match the vowels of a name
    // that is unknown here.
    paidVia: (channel) => `${channel} ile ödendi`,
    close: 'Kapat',
    closeSettling: 'Kapat, ödeme devam eder',
    settlingOnClose: 'Ödeme sürüyor. Ulaşır ulaşmaz makbuzun gelecek',
    settlingHold: 'Ödeme sürüyor. Bitince yeniden kullanılabilir',
  },
  restore: {
    // Turkish keeps the noun singular after a number, so 1 and 4 share this form: '4 satın alma
    // geri yüklendi'.
    done: (count) => `${count} satın alma geri yüklendi`,
    // The names stand after a colon, outside the grammar of the sentence, so a list of any length
    // fits without endings.
    doneNamed: (names) => `Geri yüklendi: ${names}`,
    // The destination account takes the dative here, while the counted purchases remain the
    // subject.
    doneNotYours: (count) => `${count} satın alma, daha önce giriş yaptığın hesaba geri yüklendi`,
    doneNamedNotYours: (names) => `Daha önce giriş yaptığın hesaba geri yüklendi: ${names}`,
    // The possessive ending sits on the fixed noun, so the tier goes in unchanged: 'Pro' gives
    // 'Pro üyeliği'.
    membership: (tier) => `${tier} üyeliği`,
    packs: (count) => `${count} kredi paketi`,
    // The trailing 'daha' means these come on top of items already mentioned.
    others: (count) => `${count} satın alma daha`,
    and: '{first} ve {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: derin düşünen yapay zekâ ve anında görseller',
    'Birlikte çalışan ajanlar ve otomatik akışlar',
    '4K/8K dışa aktarma ve çok uzun bağlam',
    'Kredilerin süresi dolmaz, anında gelir',
  ],
  tiers: {
    free: {
      name: 'ÜCRETSİZ',
      features: ['Zodoru Diduru temel özellikleri', 'Anında yapay zekâ notları', 'Bulut eşitleme'],
    },
    plus: {
      badge: 'Başlangıç',
      features: [
        'En fazla $2.00 olan mini uygulamalar ücretsiz (200 ZELK)',
        'Yıllık iki kat bonus: +4,800 ZELK',
        'Tüm cihazlarında Zodoru Diduru',
        'Bulut eşitleme',
      ],
    },
    pro: {
      badge: '🔥 Popüler',
      features: [
        'En fazla $5.00 olan mini uygulamalar ücretsiz (500 ZELK)',
        'Yıllık iki kat bonus: +14,400 ZELK',
        'Zodoru Diduru ile sınırsız dışa aktarma',
        'Öncelik ve 1200’den fazla senaryo',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'En fazla $50.00 olan mini uygulamalar ücretsiz (5,000 ZELK)',
        'Yıllık iki kat bonus: +48,000 ZELK',
        'Ekip panosu ve yapay zekâ sohbeti',
        'Yüksek öncelikli özel sunucu',
      ],
    },
    ultra: {
      badge: '⚡ En üst',
      features: [
        'En fazla $100.00 olan mini uygulamalar ücretsiz (10,000 ZELK)',
        '⚡ Yıllık iki kat bonus: +96,000 ZELK',
        'Özel sunucu kurulum desteği',
        'Kişisel danışman',
      ],
    },
  },
};
