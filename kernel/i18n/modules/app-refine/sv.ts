/*
 * Swedish wording for requesting a paid improvement to an app, following its result and restoring
 * the initial app, with the shape taken from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * appendTag joins text already entered with one more tag: trimmed "A" and tag "B" give "A, B". The
 * comma and space belong to this string, so removing them would run the two together.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Den här appen',
  ownerBadge: 'Din',
  balance: '{credits} krediter',
  placeholder: 'Vad ska bli bättre?',
  submitBtn: 'Förbättra för {cost} krediter',
  resetBtn: 'Original',
  resetA11y: 'Tillbaka till originalappen',
  defaultPrompt: 'Ett modernt utseende och AI-tips',
  addTag: 'Lägg till: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Det kostar {cost} krediter och du har {balance}',
  deductedToast: '{cost} krediter användes',
  refinementSubmitted: 'Jag har precis förbättrat den här appen: {prompt}',
  evolvedToast: 'Din app har förbättrats',
  resetSuccessToast: 'Appen är tillbaka i original',
  directExecute: 'Gör det nu',
  clearBtn: 'Rensa',
  notedToast:
    'Det går inte än. Det är bara antecknat i appen och kostar inget. Det här går att lägga till: {features}.',
};
