/*
 * Traditional Chinese wording for a prompt that has a message rewritten as a clear request.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * Keep {kind} verbatim inside its quotation marks; createDefault is the wording that names no
 * type.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: '這則訊息要求創作一個「{kind}」類型的作品。',
  createDefault: '這則訊息要求創作一件作品。',
  noteChat: '這則訊息來自圍繞使用者筆記的對話。',
  assistantChat: '這則訊息是傳給助理的。',
  instruction:
    '請用同一種語言把它改寫成一個清楚、完整的請求。保留所有願望、事實、名稱、數字和連結，不要加入自己的內容，也不要執行它。少於 8000 個字元。只回覆改寫後的請求，不加引號和說明。',
};
