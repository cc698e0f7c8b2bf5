/*
 * Traditional Chinese wording for improving an app with credits, typed by the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * Punctuation is full-width, so appendTag turns "A" and "B" into "A，B" without a space. addTag
 * puts the tag straight after the verb, with no colon.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: '這個應用程式',
  ownerBadge: '我的',
  balance: '{credits} 算力',
  placeholder: '希望它怎麼改進？',
  submitBtn: '改進，需 {cost} 算力',
  resetBtn: '恢復原版',
  resetA11y: '恢復到原來的應用程式',
  defaultPrompt: '換上現代外觀，並加上 AI 建議',
  addTag: '加入{tag}',
  appendTag: '{trimmed}，{tag}',
  insufficientCreditsToast: '需要 {cost} 算力，你有 {balance}',
  deductedToast: '已使用 {cost} 算力',
  refinementSubmitted: '我剛改進了這個應用程式：{prompt}',
  evolvedToast: '應用程式已改進',
  resetSuccessToast: '應用程式已恢復原樣',
  directExecute: '立即執行',
  clearBtn: '清空',
  notedToast: '這個願望還做不到，只在應用程式裡記了下來，沒有扣算力。可以加入：{features}',
};
