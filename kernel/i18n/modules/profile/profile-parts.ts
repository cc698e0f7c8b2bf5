/*
 * Holds profile texts grouped by key and then by language, the reverse of a table for each locale.
 */
import type { LocaleText } from '@/kernel/i18n/translate';

/**
 * `satisfies` checks each entry against `LocaleText` without widening it, so `as const` keeps the
 * exact keys and strings in the type.
 */
export const PROFILE_PARTS_DICT = {
  // Short enough for the header of a small phone, and read alike everywhere.
  vipGet: { en: 'VIP ›' },
  openVipPlans: {
    en: 'See membership plans',
    zh: '查看会员套餐',
    'zh-Hant': '查看會員方案',
    de: 'Mitgliedschaften ansehen',
    ja: '会員プランを見る',
    fr: 'Voir les abonnements',
    es: 'Ver planes de membresía',
    ar: 'عرض خطط العضوية',
    ko: '멤버십 요금제 보기',
    pt: 'Ver planos de assinatura',
    it: 'Vedi i piani di abbonamento',
    nl: 'Lidmaatschappen bekijken',
    ru: 'Посмотреть тарифы',
    hi: 'सदस्यता प्लान देखें',
    sv: 'Visa medlemskap',
    tr: 'Üyelik planlarını gör',
    id: 'Lihat paket keanggotaan',
    no: 'Se medlemskap',
    th: 'ดูแพ็กเกจสมาชิก',
    vi: 'Xem các gói hội viên',
  },
} as const satisfies Record<string, LocaleText>;
