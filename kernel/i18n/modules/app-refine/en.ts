/*
 * Defines the English texts for improving an app in exchange for credits; the translations take
 * their type from this table, so a key starts here.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * appendTag combines two pieces of a request: trimmed “dark mode” and tag “timer” give “dark mode,
 * timer”. notedToast promises that nothing was charged, so it must not accompany a deduction.
 */
export const APP_REFINE_TEXTS = defineTexts('appRefine', {
  currentApp: 'This app',
  ownerBadge: 'Yours',
  balance: '{credits} credits',
  placeholder: 'What should it do better?',
  submitBtn: 'Improve for {cost} credits',
  resetBtn: 'Original',
  resetA11y: 'Back to the original app',
  defaultPrompt: 'Give the app a modern look and AI tips',
  addTag: 'Add: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Not enough credits: this takes {cost}, you have {balance}',
  deductedToast: '{cost} credits used',
  refinementSubmitted: 'I’ve just improved this app: {prompt}',
  evolvedToast: 'Your app has been improved',
  resetSuccessToast: 'The app is back to the original',
  directExecute: 'Do this now',
  clearBtn: 'Clear',
  notedToast:
    'I can’t build that yet, so I’ve only noted it in the app, free of charge. What I can add: {features}.',
});
