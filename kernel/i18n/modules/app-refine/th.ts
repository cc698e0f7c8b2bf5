/*
 * Thai wording for improving an app with credits, its suggestions and its result messages, typed
 * by the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * Spaces separate clauses where other languages use commas or full stops, so they carry meaning
 * here. notedToast ends directly after {features}, with no closing full stop.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'แอปนี้',
  ownerBadge: 'ของคุณ',
  balance: '{credits} เครดิต',
  placeholder: 'อยากให้ดีขึ้นอย่างไร',
  submitBtn: 'ปรับปรุง ใช้ {cost} เครดิต',
  resetBtn: 'แบบเดิม',
  resetA11y: 'กลับไปใช้แอปแบบเดิม',
  defaultPrompt: 'UI ใหม่และเคล็ดลับ AI',
  addTag: 'เพิ่ม: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'ต้องใช้ {cost} เครดิต คุณมี {balance}',
  deductedToast: 'ใช้ไป {cost} เครดิต',
  refinementSubmitted: 'ฉันเพิ่งปรับปรุงแอปนี้: {prompt}',
  evolvedToast: 'ปรับปรุงแอปแล้ว',
  resetSuccessToast: 'แอปกลับเป็นแบบเดิมแล้ว',
  directExecute: 'ทำเลย',
  clearBtn: 'ล้าง',
  notedToast: 'ยังทำสิ่งนี้ไม่ได้ จึงจดไว้ในแอปเท่านั้น ไม่เสียเครดิต เพิ่มได้: {features}',
};
