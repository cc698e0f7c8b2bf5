/*
 * Italian wording for improving an app in exchange for credits: the request, its price, the
 * outcome and the return to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * refinementSubmitted speaks in the first person and ends with {prompt}, so it reads as the user's
 * own message, while evolvedToast addresses the user. Keep the two voices apart when rewording.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Questa app',
  ownerBadge: 'Tua',
  balance: '{credits} crediti',
  placeholder: 'Cosa dovrebbe migliorare?',
  submitBtn: 'Migliora per {cost} crediti',
  resetBtn: 'Originale',
  resetA11y: 'Torna all’app originale',
  defaultPrompt: 'Un aspetto moderno e consigli AI',
  addTag: 'Aggiungi: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Servono {cost} crediti e ne hai {balance}',
  deductedToast: '{cost} crediti usati',
  refinementSubmitted: 'Ho appena migliorato questa app: {prompt}',
  evolvedToast: 'La tua app è stata migliorata',
  resetSuccessToast: 'L’app è tornata all’originale',
  directExecute: 'Fallo subito',
  clearBtn: 'Cancella',
  notedToast:
    'Non è ancora possibile. È solo annotato nell’app, gratis. Si può aggiungere: {features}.',
};
