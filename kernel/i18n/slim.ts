export { I18nText } from './i18n-text';
export { useI18n } from './locale-hooks';
export { interpolate, t, translate } from './translate';
