/*
 * Portuguese wording for improving an app with credits, from the request field to the result
 * toasts, type-checked against the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * Two outcomes need distinct wording: deductedToast reports credits used, while notedToast says
 * the wish was merely noted at no cost. Placeholder names in braces must survive any rewording
 * unchanged.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Este app',
  ownerBadge: 'Seu',
  balance: '{credits} créditos',
  placeholder: 'O que deve melhorar?',
  submitBtn: 'Melhorar por {cost} créditos',
  resetBtn: 'Original',
  resetA11y: 'Voltar ao app original',
  defaultPrompt: 'Um visual moderno e dicas AI',
  addTag: 'Adicione: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Custa {cost} créditos e você tem {balance}',
  deductedToast: '{cost} créditos usados',
  refinementSubmitted: 'Acabei de melhorar este app: {prompt}',
  evolvedToast: 'Seu app foi melhorado',
  resetSuccessToast: 'O app voltou ao original',
  directExecute: 'Fazer agora',
  clearBtn: 'Limpar',
  notedToast:
    'Isso ainda não é possível. Só ficou anotado no app, sem custo. Dá para adicionar: {features}.',
};
