/*
 * Provides the short texts for a membership benefits view, in which the user's tier may still be
 * loading or may have failed to load. All languages sit in one constant table in this module, and
 * a single function picks the entry for a locale. A caller receives the complete set of strings at
 * once and chooses among them according to the state of its tier lookup. The texts are plain
 * strings without placeholders, so nothing has to be filled in after the lookup.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

/**
 * One language's full set of texts. A field added here has to be written for the languages in the
 * table below as well, since each entry there is meant to satisfy this interface.
 */
export interface BenefitsCopy {
  /**
   * Heading of the view, which does not depend on whether the tier is known.
   */
  title: string;
  /**
   * For the time while the tier is still being looked up; it makes no statement about which tier
   * the user has.
   */
  tierPending: string;
  /**
   * For a lookup that failed. It says the tier could not be confirmed, which is different from
   * saying that the user has no membership.
   */
  tierUnreached: string;
  /**
   * For a retry that failed as well. The different wording shows the user that the second attempt
   * did run, and it suggests waiting a little before the next one.
   */
  tierRetryUnreached: string;
}

/**
 * Keys are locale codes. 'zh-Hant' needs quotes because of its hyphen, and it has its own entry
 * beside 'zh' so that Traditional Chinese readers get their own wording.
 */
const BENEFITS_DICTS: WholeLocaleDicts<BenefitsCopy> = {
  en: {
    title: 'Membership benefits',
    tierPending: 'Checking which tier you are on',
    tierUnreached: 'Could not confirm which tier you are on',
    tierRetryUnreached: 'Still could not confirm your tier — try again in a moment',
  },
  zh: {
    title: '会员权益',
    tierPending: '正在确认你的会员等级',
    tierUnreached: '暂时无法确认你的会员等级',
    tierRetryUnreached: '仍无法确认会员等级，请稍后再试',
  },
  'zh-Hant': {
    title: '會員權益',
    tierPending: '正在確認你的會員等級',
    tierUnreached: '暫時無法確認你的會員等級',
    tierRetryUnreached: '仍無法確認會員等級，請稍後再試',
  },
  de: {
    title: 'Vorteile der Mitgliedschaft',
    tierPending: 'Deine Stufe wird geprüft',
    tierUnreached: 'Deine Stufe ließ sich nicht prüfen',
    tierRetryUnreached:
      'Deine Stufe ließ sich noch immer nicht prüfen. Versuche es gleich noch einmal',
  },
  ja: {
    title: '会員特典',
    tierPending: '会員ランクを確認しています',
    tierUnreached: '会員ランクを確認できませんでした',
    tierRetryUnreached: 'まだ会員ランクを確認できません。しばらくしてからもう一度お試しください',
  },
  fr: {
    title: 'Avantages de l’abonnement',
    tierPending: 'Vérification de votre formule…',
    tierUnreached: 'Impossible de vérifier votre formule',
    tierRetryUnreached: 'Toujours impossible de vérifier votre formule. Réessayez dans un instant',
  },
  es: {
    title: 'Ventajas de la membresía',
    tierPending: 'Comprobando tu nivel',
    tierUnreached: 'No se pudo comprobar tu nivel',
    tierRetryUnreached: 'Seguimos sin poder comprobar tu nivel. Inténtalo de nuevo en un momento',
  },
  ar: {
    title: 'مزايا العضوية',
    tierPending: 'جارٍ التحقق من فئة عضويتك',
    tierUnreached: 'تعذّر التحقق من فئة عضويتك',
    tierRetryUnreached: 'ما زال التحقق من فئة عضويتك متعذّرًا. حاول مجددًا بعد قليل',
  },
  ko: {
    title: '멤버십 혜택',
    tierPending: '멤버십 등급을 확인하고 있어요',
    tierUnreached: '멤버십 등급을 확인하지 못했어요',
    tierRetryUnreached: '아직 멤버십 등급을 확인하지 못했어요. 잠시 후 다시 시도해 주세요',
  },
  pt: {
    title: 'Benefícios da assinatura',
    tierPending: 'Verificando seu plano',
    tierUnreached: 'Não foi possível verificar seu plano',
    tierRetryUnreached: 'Ainda não foi possível verificar seu plano. Tente de novo em instantes',
  },
  it: {
    title: 'Vantaggi dell’abbonamento',
    tierPending: 'Verifica del tuo livello in corso',
    tierUnreached: 'Impossibile verificare il tuo livello',
    tierRetryUnreached: 'Ancora impossibile verificare il tuo livello. Riprova tra poco',
  },
  nl: {
    title: 'Voordelen van je lidmaatschap',
    tierPending: 'Je niveau wordt gecontroleerd',
    tierUnreached: 'Je niveau kon niet worden gecontroleerd',
    tierRetryUnreached:
      'Je niveau kon nog steeds niet worden gecontroleerd. Probeer het zo opnieuw',
  },
  ru: {
    title: 'Преимущества подписки',
    tierPending: 'Проверяем ваш тариф',
    tierUnreached: 'Не удалось проверить ваш тариф',
    tierRetryUnreached: 'Проверить тариф пока не удаётся. Повторите попытку чуть позже',
  },
  hi: {
    title: 'सदस्यता के फ़ायदे',
    tierPending: 'आपका सदस्यता लेवल देखा जा रहा है',
    tierUnreached: 'आपके सदस्यता लेवल की पुष्टि नहीं हो सकी',
    tierRetryUnreached: 'सदस्यता लेवल की पुष्टि अब भी नहीं हो सकी। थोड़ी देर बाद फिर कोशिश करें',
  },
  sv: {
    title: 'Medlemsförmåner',
    tierPending: 'Kontrollerar din nivå',
    tierUnreached: 'Det gick inte att kontrollera din nivå',
    tierRetryUnreached:
      'Det går fortfarande inte att kontrollera din nivå. Försök igen om en stund',
  },
  tr: {
    title: 'Üyelik avantajları',
    tierPending: 'Üyelik seviyen kontrol ediliyor',
    tierUnreached: 'Üyelik seviyen doğrulanamadı',
    tierRetryUnreached: 'Üyelik seviyen hâlâ doğrulanamadı. Birazdan tekrar dene',
  },
  id: {
    title: 'Keuntungan keanggotaan',
    tierPending: 'Memeriksa tingkat keanggotaanmu',
    tierUnreached: 'Tingkat keanggotaanmu belum bisa dipastikan',
    tierRetryUnreached:
      'Tingkat keanggotaanmu masih belum bisa dipastikan. Tunggu sebentar, lalu coba lagi',
  },
  no: {
    title: 'Medlemsfordeler',
    tierPending: 'Sjekker nivået ditt',
    tierUnreached: 'Kunne ikke sjekke nivået ditt',
    tierRetryUnreached: 'Kan fortsatt ikke sjekke nivået ditt. Prøv igjen om litt',
  },
  th: {
    title: 'สิทธิประโยชน์สมาชิก',
    tierPending: 'กำลังตรวจสอบระดับสมาชิกของคุณ',
    tierUnreached: 'ตรวจสอบระดับสมาชิกของคุณไม่ได้',
    tierRetryUnreached: 'ยังตรวจสอบระดับสมาชิกของคุณไม่ได้ ลองอีกครั้งในอีกสักครู่',
  },
  vi: {
    title: 'Quyền lợi hội viên',
    tierPending: 'Đang kiểm tra hạng hội viên của bạn',
    tierUnreached: 'Chưa xác nhận được hạng hội viên của bạn',
    tierRetryUnreached: 'Vẫn chưa xác nhận được hạng hội viên. Hãy thử lại sau giây lát',
  },
};

/**
 * Accepts any string as locale, so the caller need not narrow it to a known code first; matching
 * it to a table key is left to resolveLocaleDict.
 */
export function benefitsCopy(locale: string): BenefitsCopy {
  // English is passed a second time as a separate argument, so the 'en' entry has to stay in the
  // table even if other languages change.
  return resolveLocaleDict(locale, BENEFITS_DICTS, BENEFITS_DICTS.en);
}
