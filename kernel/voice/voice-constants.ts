import { COUNTRY_TAGS } from '@/kernel/i18n/intl-tag';

/** The shortest recording that is taken. */
export const MIN_RECORD_SECONDS = 3;

/** What the recogniser calls each language. */
export const VOICE_LANG_MAP = COUNTRY_TAGS;
