/*
 * Norwegian wording for a screen where a user improves an app for credits, typed against the
 * English set. Names in braces are literal text in these strings, so they stay untranslated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * The balance text takes {credits}, while the shortage toast calls the same kind of amount
 * {balance}; with cost 20 and balance 5 it reads "Det koster 20 kreditter, og du har 5".
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Denne appen',
  ownerBadge: 'Din',
  balance: '{credits} kreditter',
  placeholder: 'Hva skal bli bedre?',
  submitBtn: 'Forbedre for {cost} kreditter',
  resetBtn: 'Original',
  resetA11y: 'Tilbake til den opprinnelige appen',
  defaultPrompt: 'Et moderne utseende og AI-tips',
  addTag: 'Legg til: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Det koster {cost} kreditter, og du har {balance}',
  deductedToast: '{cost} kreditter brukt',
  refinementSubmitted: 'Jeg har nettopp forbedret denne appen: {prompt}',
  evolvedToast: 'Appen din er forbedret',
  resetSuccessToast: 'Appen er tilbake i original',
  directExecute: 'Gjør det nå',
  clearBtn: 'Tøm',
  notedToast:
    'Det går ikke ennå. Det er bare notert i appen og koster ingenting. Dette kan legges til: {features}.',
};
