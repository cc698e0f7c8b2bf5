/*
 * Holds the English wording for membership tiers, billing periods and plan changes. Fixed labels
 * are strings, while lines with a date, price or tier are functions that build the sentence from
 * values already formatted for display.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * storeLine.holding is keyed by what keeps the store busy, checkout or restore, so a new kind of
 * wait needs its own key here.
 */
export const MEMBERSHIP_TEXTS = defineTexts('membership', {
  monthly: 'Monthly',
  yearly: 'Yearly',
  basic: 'Standard',
  basicBody: 'Creation and discovery, ready out of the box',
  basicFeatures: [
    'Every creation lane available to try',
    'Full Discover and channel browsing',
    'Favorites and on-device records travel with you',
  ],
  current: 'Current',
  // Has no wording for a missing date: an empty string would leave “Renews ” with nothing after
  // it, so call it only with a date.
  renews: (date: string) => `Renews ${date}`,
  upgrade: 'Upgrade',
  switchToYearly: 'Switch to yearly',
  switchToMonthly: 'Switch to monthly',
  changeTier: 'Move to this tier',
  // The “/yr” is added here, so pass a yearly amount with its currency sign: '$24' gives “Save
  // $24/yr”.
  saveNote: (amount: string) => `Save ${amount}/yr`,
  // Takes the price of one month; a yearly price has to be divided before it comes in.
  perMonth: (price: string) => `${price} / month`,
  // Expects whole percent, not a fraction: 20 gives “Save 20%”, while 0.2 would read “Save 0.2%”.
  savePercent: (percent: number) => `Save ${percent}%`,
  // “Up to” holds only if the amount is the largest saving among the plans on offer.
  yearlyPitch: (amount: string) => `Switch to yearly and save up to ${amount}`,
  tierRetry: 'Check again',
  // An empty date is allowed and means the start day is unknown: the text then points to the end
  // of the current plan instead.
  starts: (date: string) => (date ? `Starts ${date}` : 'Starts after your current plan'),
  // Explains why a switch has to wait. ('Standard', '3 May') gives “Standard runs until 3 May. You
  // can switch then.”; with an empty date the second sentence still tells the user when switching
  // becomes possible, without naming a day.
  runsUntil: (tier: string, date: string) =>
    date
      ? `${tier} runs until ${date}. You can switch then.`
      : `${tier} is still running. You can switch when it ends.`,
  storeLine: {
    holding: {
      checkout: 'A purchase is still running in the store',
      restore: 'Your purchases are still being restored',
    },
  },
});
