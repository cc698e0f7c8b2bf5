/** The same without the tables of all features. @public */

export { I18nText } from './i18n-text';
export { useI18n } from './locale-hooks';
export { interpolate, t, translate } from './translate';
