/** The texts for hosts of their own; the app itself takes `useTexts`. @public */

export { activeLocale, getActiveLocale, setActiveLocale } from './active-locale';
export { getCopy } from './copy-tree';
export { detectLocale, resolveLocaleChoice } from './device-locales';
export { I18nText } from './i18n-text';
export {
  DEFAULT_LOCALE,
  normalizeSupportedLocale,
  SUPPORTED_LOCALES,
  toBaseLocale,
} from './locale';
export { resolveLocaleDict, resolveSliceCopy } from './locale-dict';
export { useI18n } from './locale-hooks';
export { interpolate, t, translate } from './translate';
