/*
 * Holds the sign-in prompt in twenty languages within one dictionary, keyed by text first and
 * locale second.
 */
import type { LocaleText } from '@/kernel/i18n/translate';

/**
 * "satisfies" checks each entry against LocaleText without widening it, so "as const" still keeps
 * the literal keys and strings. 'zh-Hant' is quoted because of its hyphen.
 */
export const AUTH_GUARD_DICT = {
  signInRequired: {
    en: 'Sign in to continue',
    zh: '请先登录',
    'zh-Hant': '請先登入',
    de: 'Melde dich an, um fortzufahren',
    ja: '続けるにはログインしてください',
    fr: 'Connectez-vous pour continuer',
    es: 'Inicia sesión para continuar',
    ar: 'سجّل الدخول للمتابعة',
    ko: '계속하려면 로그인하세요',
    pt: 'Entre para continuar',
    it: 'Accedi per continuare',
    nl: 'Log in om verder te gaan',
    ru: 'Войдите, чтобы продолжить',
    hi: 'जारी रखने के लिए साइन इन करें',
    sv: 'Logga in för att fortsätta',
    tr: 'Devam etmek için giriş yap',
    id: 'Masuk untuk melanjutkan',
    no: 'Logg inn for å fortsette',
    th: 'เข้าสู่ระบบเพื่อดำเนินการต่อ',
    vi: 'Đăng nhập để tiếp tục',
  },
} as const satisfies Record<string, LocaleText>;
