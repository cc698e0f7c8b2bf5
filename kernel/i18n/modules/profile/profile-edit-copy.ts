/*
 * Gives the profile title in the reader's language. `profileEditCopy` hands the locale tag and the
 * whole set of tables to `resolveLocaleDict`, with English as the fallback.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

export interface ProfileEditCopy {
  identityTitle: string;
}

/**
 * Each `LocaleCode` must have an entry, or the type check fails. The key `zh-Hant` is quoted
 * because of its hyphen.
 */
const PROFILE_EDIT_DICTS: WholeLocaleDicts<ProfileEditCopy> = {
  en: { identityTitle: 'Your profile' },
  zh: { identityTitle: '个人资料' },
  'zh-Hant': { identityTitle: '個人資料' },
  de: { identityTitle: 'Dein Profil' },
  ja: { identityTitle: 'プロフィール' },
  fr: { identityTitle: 'Votre profil' },
  es: { identityTitle: 'Tu perfil' },
  ar: { identityTitle: 'ملفك الشخصي' },
  ko: { identityTitle: '프로필' },
  pt: { identityTitle: 'Seu perfil' },
  it: { identityTitle: 'Il tuo profilo' },
  nl: { identityTitle: 'Je profiel' },
  ru: { identityTitle: 'Ваш профиль' },
  hi: { identityTitle: 'आपकी प्रोफ़ाइल' },
  sv: { identityTitle: 'Din profil' },
  tr: { identityTitle: 'Profilin' },
  id: { identityTitle: 'Profilmu' },
  no: { identityTitle: 'Profilen din' },
  th: { identityTitle: 'โปรไฟล์ของคุณ' },
  vi: { identityTitle: 'Hồ sơ của bạn' },
};

export function profileEditCopy(locale: string): ProfileEditCopy {
  // Returns the shared table itself if the resolver finds one, so callers should not change it.
  return resolveLocaleDict(locale, PROFILE_EDIT_DICTS, PROFILE_EDIT_DICTS.en);
}
