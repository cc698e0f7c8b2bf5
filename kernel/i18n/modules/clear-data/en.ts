/*
 * Defines the English wording for clearing device data and resetting settings, registered under
 * the key clearData. The German and Arabic objects take their type from this definition, so its
 * keys and function parameters set the pattern for them. Messages about search terms share one
 * helper for singular and plural.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const CLEAR_DATA_TEXTS = defineTexts('clearData', {
  title: 'On this device',
  cacheDesc: 'Recently opened apps and works you have hidden',
  // The parameter types are written out here because translations leave them off and rely on this
  // definition.
  recents: (count: number) =>
    count === 1 ? '1 recently opened app' : `${count} recently opened apps`,
  hides: (count: number) => (count === 1 ? '1 hidden work' : `${count} hidden works`),
  nothing: 'Nothing to clear',
  working: 'Clearing…',
  cacheConfirm: 'This clears your recently opened apps. Hidden works show up in Discover again.',
  cleared: (list: string) => `Cleared: ${list}`,
  returning: (list: string) => `Comes back at the next start: ${list}`,
  terms: 'Clear recent searches',
  termsDesc: 'What you searched for in your lists',
  termsConfirm: 'This clears what you searched for in your lists. The history in Search stays.',
  again: 'Clear again',
  traces: 'Clear likes and read markers',
  tracesDesc: 'Likes and follows in Wonder, and which alerts you have read',
  tracesConfirm: 'This removes your likes and follows in Wonder. Alerts may show as unread again.',
  receipts: 'Clear order numbers and references',
  receiptsDesc: 'What you quote when you ask about a purchase or your feedback',
  receiptsConfirm:
    'You won’t be able to quote them when you ask about a purchase or your feedback.',
  resetScope: (count: number) => (count === 1 ? '1 changed setting' : `${count} changed settings`),
  resetNothing: 'Everything is at its default',
  resetWorking: 'Resetting…',
  resetConfirm: 'Your account and what you have made stay as they are.',
  resetList: (list: string) => `Back to the default: ${list}`,
  // Terms in returning are gone now but reappear at the next launch. For (0, 1) the result is "1
  // search term cleared for now — this device cannot keep the change, so it comes back next
  // launch".
  termsSomeReturn: (cleared: number, returning: number) =>
    cleared > 0
      ? `Cleared ${searchTerms(cleared)} — ${returning} more cannot be kept by this device and come back next launch`
      : `${searchTerms(returning)} cleared for now — this device cannot keep the change, so ${returning === 1 ? 'it comes' : 'they come'} back next launch`,
  termsNotAll: (cleared: number, left: number) => {
    // The verb agrees with left, not cleared, and is needed by both branches: (2, 1) gives
    // "Cleared 2 search terms — 1 more is still on this device, clear again".
    const verb = left === 1 ? 'is' : 'are';
    return cleared > 0
      ? `Cleared ${searchTerms(cleared)} — ${left} more ${verb} still on this device, clear again`
      : `${searchTerms(left)} ${verb} still on this device — clear again`;
  },
});

/**
 * Being a function declaration, it is hoisted and can be used by the texts above it. A count of 0
 * takes the plural.
 */
function searchTerms(count: number): string {
  return count === 1 ? '1 search term' : `${count} search terms`;
}
