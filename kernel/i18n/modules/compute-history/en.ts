/*
 * Defines the English texts for the credit usage list, whose type the tables in the other
 * languages take as their model.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Slots are {count}, {date}, {days} and {name}, and translations reuse them as spelled. With date
 * "5 May" and days 3, validUntil reads "Until 5 May (3 days)".
 */
export const COMPUTE_HISTORY_TEXTS = defineTexts('computeHistory', {
  title: 'Credit usage',
  allApps: 'All apps',
  filter: 'Show one app only',
  /** For a use without a name of its own. */
  defaultApp: 'App',
  appRefine: 'App edit',
  payPerUse: 'Pay per use',
  credits: 'credits',
  /** For exactly one. */
  credit: 'credit',
  promptPrefix: 'You asked:',
  justNow: 'Just now',
  minutesAgo: '{count} min ago',
  hoursAgo: '{count} h ago',
  expired: 'Expired',
  validUntil: 'Until {date} ({days} days)',
  spent: 'Credits used',
  refines: 'App edits',
  apps: 'Apps',
  emptyTitle: 'Nothing used yet',
  emptyBody: 'Everything you spend credits on is listed here.',
  clear: 'Clear',
  clearTitle: 'Clear the whole list?',
  clearOneTitle: 'Clear the list for {name}?',
  clearBody: 'It disappears from this device. Your balance stays the same.',
  prices: 'Pay per use · See prices',
});
