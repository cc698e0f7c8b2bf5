/*
 * Simplified Chinese wording for improving an app with credits, typed by the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * Credits are called "算力" throughout, so a new amount should use that word too. The comma in
 * appendTag is full-width and takes no space after it.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: '这个应用',
  ownerBadge: '我的',
  balance: '{credits} 算力',
  placeholder: '希望它怎么改进？',
  submitBtn: '改进，需 {cost} 算力',
  resetBtn: '恢复原版',
  resetA11y: '恢复到原来的应用',
  defaultPrompt: '换一个现代外观，并加上 AI 建议',
  addTag: '添加{tag}',
  appendTag: '{trimmed}，{tag}',
  insufficientCreditsToast: '需要 {cost} 算力，你有 {balance}',
  deductedToast: '已使用 {cost} 算力',
  refinementSubmitted: '我刚改进了这个应用：{prompt}',
  evolvedToast: '应用已改进',
  resetSuccessToast: '应用已恢复原样',
  directExecute: '立即执行',
  clearBtn: '清空',
  notedToast: '这个愿望还做不到，只在应用里记了下来，没有扣算力。可以添加：{features}',
};
