/*
 * Supplies the Arabic wording for the payment screens: sign-in prompts, checkout states, restore
 * results and plan benefits. Most entries are fixed strings; the functions take a channel, tier,
 * count or ready-made list of names and return a finished phrase. Its type comes from the English
 * table, so the nesting has to match.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Prices and ZELK amounts are fixed text, not computed, so a change to an offer must be repeated
 * in each language.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'سجّل الدخول لعرض رصيدك',
    guestBody:
      'رصيدك وعضويتك مرتبطان بحسابك. الأسعار متاحة للجميع، وبعد تسجيل الدخول يظهر رصيدك هنا.',
    guestAction: 'تسجيل الدخول',
    elsewhereTitle: 'أكمل الشراء في نسخة المتجر',
    elsewhereBody:
      'ادفع في نسخة App Store أو Google Play. يصل كل شيء إلى هذا الحساب نفسه، وتبقى عضويتك ورصيدك معك.',
  },
  hold: {
    current: 'الخطة الحالية',
    holding: 'أنت مشترك في هذه الخطة',
    signIn: 'سجّل الدخول للمتابعة',
    webPayPrefix: 'فتح الدفع الآمن',
    webOpening: 'جارٍ تجهيز الدفع…',
    webOpened: 'تم فتح صفحة الدفع. عُد إلى هنا بعد الدفع للتحقق',
    webVerify: 'دفعت · تحقّق',
    webVerifying: 'جارٍ التحقق…',
    webPending: 'لم يصل بعد. أكمل الدفع ثم تحقّق مرة أخرى',
    storePending: 'المتجر لا يزال يؤكد العملية. سيصلك إيصال فور وصولها',
    webOpenFailed: 'لم تُفتح صفحة الدفع. اضغط مرة أخرى',
    paidVia: (channel) => `تم الدفع عبر ${channel}`,
    close: 'إغلاق',
    closeSettling: 'إغلاق، والدفع مستمر',
    settlingOnClose: 'الدفع ما زال جاريًا. سيصلك إيصال عند اكتماله',
    settlingHold: 'الدفع جارٍ. يتاح مجددًا عند اكتماله',
  },
  restore: {
    // The count follows a colon, which avoids the several Arabic plural forms; 1 and 5 use the
    // same sentence.
    done: (count) => `عدد المشتريات المستعادة: ${count}`,
    doneNamed: (names) => `تمت استعادة: ${names}`,
    // Used in place of done when the purchases belong to the previously used account, which the
    // message has to say.
    doneNotYours: (count) => `عدد المشتريات المستعادة إلى الحساب الذي كنت تستخدمه سابقًا: ${count}`,
    doneNamedNotYours: (names) => `تمت الاستعادة إلى الحساب الذي كنت تستخدمه سابقًا: ${names}`,
    // Like packs and others, returns a fragment rather than a sentence.
    membership: (tier) => `عضوية ${tier}`,
    packs: (count) => `باقات رصيد (${count})`,
    // In the joining pattern that follows, و touches {last} because Arabic writes it attached to
    // the next word.
    others: (count) => `مشتريات أخرى (${count})`,
    and: '{first} و{last}',
  },
  powerUsagePerks: [
    'تفكير عميق وصور فورية مع Zodoru Diduru',
    'وكلاء يتعاونون ومهام تلقائية',
    'تصدير بدقة 4K/8K وسياق طويل جدًا',
    'رصيد لا تنتهي صلاحيته ويصل فورًا',
  ],
  tiers: {
    free: {
      name: 'مجاني',
      features: ['وظائف Zodoru Diduru الأساسية', 'ملاحظات ذكية فورية', 'مزامنة سحابية فورية'],
    },
    plus: {
      badge: 'للبداية',
      features: [
        'تطبيقات مصغّرة حتى $2.00 مجانًا (200 ZELK)',
        'مكافأة سنوية مضاعفة: +4,800 ZELK',
        'استخدام Zodoru Diduru على كل أجهزتك',
        'مزامنة سحابية فورية',
      ],
    },
    pro: {
      badge: '🔥 الأكثر طلبًا',
      features: [
        'تطبيقات مصغّرة حتى $5.00 مجانًا (500 ZELK)',
        'مكافأة سنوية مضاعفة: +14,400 ZELK',
        'تصدير بلا حدود من Zodoru Diduru',
        'أولوية وأكثر من 1,200 سيناريو',
      ],
    },
    max: {
      badge: '👑 مميّز',
      features: [
        'تطبيقات مصغّرة حتى $50.00 مجانًا (5,000 ZELK)',
        'مكافأة سنوية مضاعفة: +48,000 ZELK',
        'لوحة الفريق ومحادثة الذكاء الاصطناعي',
        'خادم مخصص بأولوية عالية',
      ],
    },
    ultra: {
      badge: '⚡ الأعلى',
      features: [
        'تطبيقات مصغّرة حتى $100.00 مجانًا (10,000 ZELK)',
        '⚡ مكافأة سنوية مضاعفة: +96,000 ZELK',
        'دعم تشغيل خادمك الخاص',
        'مستشار شخصي لك',
      ],
    },
  },
};
