import { DEFAULT_APP_FALLBACK } from '@/kernel/apps/titles/fallback-copy';
import { containsTechJargon, sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';

const DEV_PLACEHOLDER =
  /^(?:lab|seed|job|preview|draft)[\s_.:-]*(?:visual|music|video|podcast|image|audio|sample)?$/i;
const BARE_KIND = /^(?:visual|music|video|podcast|coding|notes|image|audio)$/i;

/** What an app is called that nobody has named, by the platform and here. */
const GENERIC_TITLES = [
  'Custom Application',
  ...Object.values(DEFAULT_APP_FALLBACK).map(({ title }) => title),
];

/** The text stands where a title should be, and says nothing to a person. */
export function isDevPlaceholderTitle(text: string | null | undefined): boolean {
  const title = text?.trim();
  if (!title || DEV_PLACEHOLDER.test(title) || BARE_KIND.test(title)) return true;
  return containsTechJargon(title) && sanitizeUserFacingText(title).length < 2;
}

export function isGenericTitle(text: string): boolean {
  return GENERIC_TITLES.includes(text);
}
