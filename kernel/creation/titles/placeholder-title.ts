import { containsTechJargon, sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';

const DEV_PLACEHOLDER =
  /^(?:lab|seed|job|preview|draft)[\s_.:-]*(?:visual|music|video|podcast|image|audio|sample)?$/i;
const BARE_KIND = /^(?:visual|music|video|podcast|coding|notes|image|audio)$/i;

/** What the platform calls an app that nobody has named. */
const GENERIC_TITLES = ['专属定制应用', 'Custom Application'];

/** The text stands where a title should be, and says nothing to a person. */
export function isDevPlaceholderTitle(text: string | null | undefined): boolean {
  const title = text?.trim();
  if (!title || DEV_PLACEHOLDER.test(title) || BARE_KIND.test(title)) return true;
  return containsTechJargon(title) && sanitizeUserFacingText(title).length < 2;
}

export function isGenericTitle(text: string): boolean {
  return GENERIC_TITLES.includes(text);
}
