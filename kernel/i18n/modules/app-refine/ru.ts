/*
 * Russian wording for improving an app with credits and returning to its initial look, typed by
 * the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * Several amounts follow a colon, as in "Кредиты: 5", so the noun needs no case or plural
 * agreement with the number. The button shortens the noun to "кр.", which also fits any amount.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Это приложение',
  ownerBadge: 'Ваше',
  balance: 'Кредиты: {credits}',
  placeholder: 'Что улучшить?',
  submitBtn: 'Улучшить за {cost} кр.',
  resetBtn: 'Исходный вид',
  resetA11y: 'Вернуть исходное приложение',
  defaultPrompt: 'Новый UI и советы AI',
  addTag: 'Добавь: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Нужно кредитов: {cost}, у вас: {balance}',
  deductedToast: 'Списано кредитов: {cost}',
  refinementSubmitted: 'Это приложение улучшено: {prompt}',
  evolvedToast: 'Приложение улучшено',
  resetSuccessToast: 'Приложение вернулось к исходному виду',
  directExecute: 'Сделать сейчас',
  clearBtn: 'Очистить',
  notedToast:
    'Это пока невозможно. Пожелание записано в приложении, кредиты не списаны. Можно добавить: {features}.',
};
