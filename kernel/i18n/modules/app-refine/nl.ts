/*
 * Dutch wording for improving an app in exchange for credits: the request, its price, the outcome
 * and the return to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * In insufficientCreditsToast “er” stands in for the credits already mentioned, so {balance} is a
 * bare number. With cost 30 and balance 12 it reads: Dit kost 30 credits en je hebt er 12.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Deze app',
  ownerBadge: 'Van jou',
  balance: '{credits} credits',
  placeholder: 'Wat moet er beter?',
  submitBtn: 'Verbeteren voor {cost} credits',
  resetBtn: 'Origineel',
  resetA11y: 'Terug naar de oorspronkelijke app',
  defaultPrompt: 'Een moderne look en AI-tips',
  addTag: 'Voeg toe: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Dit kost {cost} credits en je hebt er {balance}',
  deductedToast: '{cost} credits gebruikt',
  refinementSubmitted: 'Ik heb net deze app verbeterd: {prompt}',
  evolvedToast: 'Je app is verbeterd',
  resetSuccessToast: 'De app is weer zoals eerst',
  directExecute: 'Nu uitvoeren',
  clearBtn: 'Wissen',
  notedToast:
    'Dat kan nog niet. Het is alleen genoteerd in de app en kost niets. Wat wel kan: {features}.',
};
