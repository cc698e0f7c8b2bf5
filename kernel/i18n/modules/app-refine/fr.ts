/*
 * French wording for improving an app in exchange for credits, covering the request, its price,
 * the outcome and the return to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Cette app',
  ownerBadge: 'À vous',
  balance: '{credits} crédits',
  placeholder: 'Que faut-il améliorer\u00a0?',
  submitBtn: 'Améliorer pour {cost} crédits',
  resetBtn: 'Original',
  resetA11y: 'Revenir à l’app d’origine',
  defaultPrompt: 'Un look moderne et des conseils AI',
  addTag: 'Ajoute\u00a0: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Il faut {cost} crédits, vous en avez {balance}',
  deductedToast: '{cost} crédits utilisés',
  refinementSubmitted: 'Je viens d’améliorer cette app\u00a0: {prompt}',
  evolvedToast: 'Votre app a été améliorée',
  resetSuccessToast: 'L’app est revenue à l’original',
  directExecute: 'Le faire maintenant',
  clearBtn: 'Effacer',
  notedToast:
    'Ce n’est pas encore possible. C’est seulement noté dans l’app, sans frais. À ajouter au choix\u00a0: {features}.',
};
