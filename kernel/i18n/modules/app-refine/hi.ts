/*
 * Hindi wording for improving an app in exchange for credits: the request, its price, the outcome
 * and the return to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * notedToast closes with the danda । after {features}, so the inserted list should not bring its
 * own full stop. The message also says the note is free, which holds just when no credits are
 * deducted.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'यह ऐप',
  ownerBadge: 'आपका',
  balance: '{credits} क्रेडिट',
  placeholder: 'क्या बेहतर होना चाहिए?',
  submitBtn: '{cost} क्रेडिट में बेहतर बनाएँ',
  resetBtn: 'मूल रूप',
  resetA11y: 'मूल ऐप पर वापस जाएँ',
  defaultPrompt: 'नया UI और AI सुझाव',
  addTag: 'जोड़ो: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: '{cost} क्रेडिट चाहिए, आपके पास {balance} हैं',
  deductedToast: '{cost} क्रेडिट इस्तेमाल हुए',
  refinementSubmitted: 'मैंने अभी यह ऐप बेहतर बनाया: {prompt}',
  evolvedToast: 'आपका ऐप बेहतर हो गया',
  resetSuccessToast: 'ऐप फिर से मूल रूप में है',
  directExecute: 'अभी करें',
  clearBtn: 'साफ़ करें',
  notedToast: 'यह अभी नहीं बन सकता। इसे ऐप में बस लिख लिया गया है, मुफ़्त। यह जोड़ा जा सकता है: {features}।',
};
